import type { ScreenTexts } from '@/i18n/useScreenTexts';

/** The name of the pencil, for screen readers. */
export const editTexts: ScreenTexts<string> = {
  ja: '編集',
  en: 'Edit',
  vi: 'Chỉnh sửa',
  hi: 'संपादित करें',
  pt: 'Editar',
  zh: '编辑',
  ar: 'تعديل',
};

export const commentTexts: ScreenTexts<{ freeCommentLabel: string; poorConditionFreeComment: string }> = {
  ja: {
    freeCommentLabel: 'その他コメントはこちら',
    poorConditionFreeComment: '体調不良者がいる場合にはフリーコメントの入力が必須です。',
  },
  en: {
    freeCommentLabel: 'Please enter a free comment.',
    poorConditionFreeComment: 'If you are in poor physical condition, you must enter a free comment.',
  },
  vi: {
    freeCommentLabel: 'Vui lòng nhập nhận xét khác tại đây.',
    poorConditionFreeComment: 'Nếu có người không khỏe, bạn bắt buộc phải nhập nhận xét.',
  },
  hi: {
    freeCommentLabel: 'अन्य टिप्पणी यहाँ लिखें।',
    poorConditionFreeComment: 'यदि कोई अस्वस्थ है, तो टिप्पणी लिखना आवश्यक है।',
  },
  pt: {
    freeCommentLabel: 'Escreva aqui outros comentários.',
    poorConditionFreeComment: 'Se alguém não estiver bem de saúde, é obrigatório escrever um comentário.',
  },
  zh: {
    freeCommentLabel: '请在此输入其他评论。',
    poorConditionFreeComment: '如有人身体不适，必须填写评论。',
  },
  ar: {
    freeCommentLabel: 'يرجى كتابة أي تعليق آخر هنا.',
    poorConditionFreeComment: 'إذا كان أحد الأشخاص متوعكًا، فيجب كتابة تعليق.',
  },
};

/** Of the cards with wheels; "{option}" stands for what is asked. */
export const valueTexts: ScreenTexts<{ skip: string; title: string }> = {
  ja: { skip: '回答スキップ', title: '{option}の選択' },
  en: { skip: 'Skip answer', title: 'Value selection' },
  vi: { skip: 'Bỏ qua câu trả lời', title: 'Chọn giá trị' },
  hi: { skip: 'उत्तर छोड़ा गया', title: 'मान चुनें' },
  pt: { skip: 'Resposta ignorada', title: 'Seleção do valor' },
  zh: { skip: '跳过回答', title: '选择数值' },
  ar: { skip: 'تخطي الإجابة', title: 'اختيار القيمة' },
};
