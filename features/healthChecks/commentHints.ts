import type { ScreenTexts } from '@/i18n/useScreenTexts';

type Hint = 'sick' | 'unwell' | 'absent' | 'free' | 'other' | 'otherOrFree';

/** The questions whose options may call for a comment, with what its box says. */
const hints: Record<number, Hint> = {
  5: 'other',
  6: 'sick',
  9: 'unwell',
  10: 'absent',
  12: 'free',
  21: 'free',
  24: 'otherOrFree',
};

export const hintOf = (questionId: number): Hint | undefined => hints[questionId];

export const commentHints: ScreenTexts<Record<Hint, string>> = {
  ja: {
    sick: '体調不良者がいる場合にはフリーコメントの入力が必須です。',
    unwell:
      '必要に応じてコメントを入力してください。\nその他を選択した方は、こちらにコメントを記載してください。',
    absent: '参加しない場合はフリーコメントの入力が必須です。',
    free: 'その他コメントはこちら',
    other: 'その他を選択した場合はフリーコメントの入力が必要です。',
    otherOrFree:
      '必要に応じてコメントを入力してください。その他を選択した方は、こちらにコメントを記載してください。',
  },
  en: {
    sick: 'If someone is not feeling well, a free comment must be entered.',
    unwell: 'Please enter a comment if necessary. \nIf you selected "Other", please write your comment here.',
    absent: 'If you do not participate, you must enter a free comment.',
    free: 'Please enter a free comment.',
    other: 'If you select Other, you will be required to enter a free comment.',
    otherOrFree: 'Please enter comments if necessary. If you selected other, please write your comment here.',
  },
  vi: {
    sick: 'Nếu có người không khỏe, bạn bắt buộc phải nhập nhận xét.',
    unwell: 'Vui lòng nhập nhận xét nếu cần.\nNếu đã chọn "Khác", hãy viết nhận xét tại đây.',
    absent: 'Nếu không tham gia, bạn bắt buộc phải nhập nhận xét.',
    free: 'Vui lòng nhập nhận xét khác tại đây.',
    other: 'Nếu chọn "Khác", bạn cần nhập nhận xét.',
    otherOrFree: 'Vui lòng nhập nhận xét nếu cần. Nếu đã chọn "Khác", hãy viết nhận xét tại đây.',
  },
  hi: {
    sick: 'यदि कोई अस्वस्थ है, तो टिप्पणी लिखना आवश्यक है।',
    unwell: 'आवश्यकतानुसार टिप्पणी लिखें।\nयदि आपने "अन्य" चुना है, तो यहाँ टिप्पणी लिखें।',
    absent: 'यदि आप भाग नहीं लेते हैं, तो टिप्पणी लिखना आवश्यक है।',
    free: 'अन्य टिप्पणी यहाँ लिखें।',
    other: '"अन्य" चुनने पर टिप्पणी लिखना आवश्यक है।',
    otherOrFree: 'आवश्यकतानुसार टिप्पणी लिखें। यदि आपने "अन्य" चुना है, तो यहाँ टिप्पणी लिखें।',
  },
  pt: {
    sick: 'Se alguém não estiver bem de saúde, é obrigatório escrever um comentário.',
    unwell: 'Escreva um comentário, se necessário.\nSe escolheu "Outro", escreva aqui o seu comentário.',
    absent: 'Se não participar, é obrigatório escrever um comentário.',
    free: 'Escreva aqui outros comentários.',
    other: 'Se escolher "Outro", é necessário escrever um comentário.',
    otherOrFree: 'Escreva um comentário, se necessário. Se escolheu "Outro", escreva aqui o seu comentário.',
  },
  zh: {
    sick: '如有人身体不适，必须填写评论。',
    unwell: '请根据需要输入评论。\n选择“其他”的用户，请在此填写评论。',
    absent: '如不参加，必须填写评论。',
    free: '请在此输入其他评论。',
    other: '选择“其他”时，需要填写评论。',
    otherOrFree: '请根据需要输入评论。选择“其他”的用户，请在此填写评论。',
  },
  ar: {
    sick: 'إذا كان أحد الأشخاص متوعكًا، فيجب كتابة تعليق.',
    unwell: 'يرجى كتابة تعليق عند الحاجة.\nإذا اخترت "أخرى"، فاكتب تعليقك هنا.',
    absent: 'إذا لم تشارك، فيجب كتابة تعليق.',
    free: 'يرجى كتابة أي تعليق آخر هنا.',
    other: 'عند اختيار "أخرى" يجب كتابة تعليق.',
    otherOrFree: 'يرجى كتابة تعليق عند الحاجة. إذا اخترت "أخرى"، فاكتب تعليقك هنا.',
  },
};
