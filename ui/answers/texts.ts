import type { ScreenTexts } from '@/i18n/useScreenTexts';

/** The button that sends the answers of a check. */
export const submitTexts: ScreenTexts<string> = {
  ja: '回答を送信する',
  en: 'Send an answer',
  vi: 'Gửi câu trả lời',
  hi: 'उत्तर भेजें',
  pt: 'Enviar as respostas',
  zh: '发送回答',
  ar: 'إرسال الإجابات',
};

/** The button that goes on to the doctors with the answers of a consultation. */
export const consultTexts: ScreenTexts<string> = {
  ja: 'この内容で相談する',
  en: 'Consult with these answers',
  vi: 'Gửi tư vấn với nội dung này',
  hi: 'इन उत्तरों के साथ परामर्श लें',
  pt: 'Consultar com estas respostas',
  zh: '以此内容咨询',
  ar: 'الاستشارة بهذه الإجابات',
};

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
  vi: { skip: 'Đã bỏ qua', title: 'Chọn giá trị' },
  hi: { skip: 'उत्तर छोड़ा गया', title: 'मान चुनें' },
  pt: { skip: 'Resposta ignorada', title: 'Seleção do valor' },
  zh: { skip: '已跳过', title: '选择数值' },
  ar: { skip: 'تم التخطي', title: 'اختيار القيمة' },
};

/** What the media cards say to screen readers, and about a video that can't be used. */
export const mediaTexts: ScreenTexts<
  Record<'photo' | 'video' | 'add' | 'remove' | 'unreadable' | 'tryAnother', string>
> = {
  ja: {
    photo: '写真',
    video: '動画',
    add: '写真・動画を追加',
    remove: '削除',
    unreadable: '動画を読み込めませんでした',
    tryAnother: '別の動画を選ぶか、もう一度撮影してください。',
  },
  en: {
    photo: 'Photo',
    video: 'Video',
    add: 'Add a photo or video',
    remove: 'Remove',
    unreadable: 'This video could not be read',
    tryAnother: 'Please choose another video or record it again.',
  },
  vi: {
    photo: 'Ảnh',
    video: 'Video',
    add: 'Thêm ảnh hoặc video',
    remove: 'Xóa',
    unreadable: 'Không thể đọc video này',
    tryAnother: 'Vui lòng chọn video khác hoặc quay lại.',
  },
  hi: {
    photo: 'फ़ोटो',
    video: 'वीडियो',
    add: 'फ़ोटो या वीडियो जोड़ें',
    remove: 'हटाएँ',
    unreadable: 'यह वीडियो पढ़ा नहीं जा सका',
    tryAnother: 'कृपया दूसरा वीडियो चुनें या फिर से रिकॉर्ड करें।',
  },
  pt: {
    photo: 'Foto',
    video: 'Vídeo',
    add: 'Adicionar foto ou vídeo',
    remove: 'Remover',
    unreadable: 'Não foi possível ler este vídeo',
    tryAnother: 'Escolha outro vídeo ou grave novamente.',
  },
  zh: {
    photo: '照片',
    video: '视频',
    add: '添加照片或视频',
    remove: '删除',
    unreadable: '无法读取该视频',
    tryAnother: '请选择其他视频或重新拍摄。',
  },
  ar: {
    photo: 'صورة',
    video: 'فيديو',
    add: 'إضافة صورة أو فيديو',
    remove: 'إزالة',
    unreadable: 'تعذرت قراءة هذا الفيديو',
    tryAnother: 'يرجى اختيار فيديو آخر أو التسجيل مرة أخرى.',
  },
};

/** Of the face scale. */
export const faceTexts: ScreenTexts<{ freeCommentPlaceholder: string }> = {
  ja: { freeCommentPlaceholder: '必要に応じてコメントを入力してください。' },
  en: { freeCommentPlaceholder: 'Please enter comments as needed.' },
  vi: { freeCommentPlaceholder: 'Vui lòng nhập nhận xét nếu cần.' },
  hi: { freeCommentPlaceholder: 'आवश्यकतानुसार टिप्पणी लिखें।' },
  pt: { freeCommentPlaceholder: 'Escreva um comentário, se necessário.' },
  zh: { freeCommentPlaceholder: '请根据需要输入评论。' },
  ar: { freeCommentPlaceholder: 'يرجى كتابة تعليق عند الحاجة.' },
};

const japaneseDateTitles = ['年の選択', '月の選択', '日を選択'] as const;

/** Of the wheels for year, month and day. */
export const dateWheelTitles: ScreenTexts<readonly [string, string, string]> = {
  ja: japaneseDateTitles,
  en: ['Year selection', 'Month selection', 'Day selection'],
  vi: japaneseDateTitles,
  hi: japaneseDateTitles,
  pt: japaneseDateTitles,
  zh: japaneseDateTitles,
  ar: japaneseDateTitles,
};

const japaneseWheelTitles = { titleTemperature: '体温の選択', titleTime: '時間の選択' };

/** Of the measured values. The observation at home names its row about the time by `time`. */
export const measureTexts: ScreenTexts<
  Record<'bodyTemperature' | 'time' | 'titleTemperature' | 'titleTime', string>
> = {
  ja: { bodyTemperature: '体温', time: '時間', ...japaneseWheelTitles },
  en: {
    bodyTemperature: 'Body temperature',
    time: 'Time',
    titleTemperature: 'temperature selection',
    titleTime: 'time selection',
  },
  vi: {
    bodyTemperature: 'Nhiệt độ cơ thể',
    time: 'Thời gian',
    titleTemperature: 'Lựa chọn nhiệt độ',
    titleTime: 'Lựa chọn thời gian',
  },
  hi: { bodyTemperature: 'शरीर का तापमान', time: 'समय', ...japaneseWheelTitles },
  pt: { bodyTemperature: 'Temperatura corporal', time: 'Hora', ...japaneseWheelTitles },
  zh: { bodyTemperature: '体温', time: '时间', ...japaneseWheelTitles },
  ar: { bodyTemperature: 'درجة حرارة الجسم', time: 'الوقت', ...japaneseWheelTitles },
};
