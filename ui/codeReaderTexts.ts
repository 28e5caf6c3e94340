import type { ScreenTexts } from '@/i18n/useScreenTexts';
import type { CodeReaderTexts } from '@/platform/CodeReader';

export const codeReaderTexts: ScreenTexts<CodeReaderTexts> = {
  ja: {
    noCamera: 'カメラを使えません。二次元バーコードの画像を選ぶか、コードを入力してください。',
    noCode: '画像から二次元バーコードを読み取れませんでした。',
    readPicture: '画像から読み取る',
    enterCode: 'コードを入力',
    read: '読み取る',
  },
  en: {
    noCamera: 'The camera cannot be used. Choose a picture of the QR code or enter the code.',
    noCode: 'No QR code could be read from the picture.',
    readPicture: 'Read from a picture',
    enterCode: 'Enter the code',
    read: 'Read',
  },
  vi: {
    noCamera: 'Không thể dùng máy ảnh. Hãy chọn ảnh có mã QR hoặc nhập mã.',
    noCode: 'Không đọc được mã QR từ ảnh.',
    readPicture: 'Đọc từ ảnh',
    enterCode: 'Nhập mã',
    read: 'Đọc',
  },
  hi: {
    noCamera: 'कैमरा उपयोग नहीं किया जा सकता। QR कोड की तस्वीर चुनें या कोड दर्ज करें।',
    noCode: 'तस्वीर से QR कोड नहीं पढ़ा जा सका।',
    readPicture: 'तस्वीर से पढ़ें',
    enterCode: 'कोड दर्ज करें',
    read: 'पढ़ें',
  },
  pt: {
    noCamera: 'Não é possível usar a câmera. Escolha uma imagem do código QR ou digite o código.',
    noCode: 'Não foi possível ler um código QR na imagem.',
    readPicture: 'Ler de uma imagem',
    enterCode: 'Digite o código',
    read: 'Ler',
  },
  zh: {
    noCamera: '无法使用相机。请选择二维码图片或输入代码。',
    noCode: '无法从图片中读取二维码。',
    readPicture: '从图片读取',
    enterCode: '输入代码',
    read: '读取',
  },
  ar: {
    noCamera: 'لا يمكن استخدام الكاميرا. اختر صورة لرمز QR أو أدخل الرمز.',
    noCode: 'تعذرت قراءة رمز QR من الصورة.',
    readPicture: 'القراءة من صورة',
    enterCode: 'أدخل الرمز',
    read: 'قراءة',
  },
};
