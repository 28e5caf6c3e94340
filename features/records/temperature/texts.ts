import type { ScreenTexts } from '@/i18n/useScreenTexts';

type Key =
  | 'title'
  | 'add'
  | 'addAnother'
  | 'history'
  | 'wholeHistory'
  | 'empty'
  | 'aboutTitle'
  | 'about'
  | 'weeklyAverage';

export const temperatureTexts: ScreenTexts<
  Record<Key, string> & {
    /** From Sunday on */
    weekdays: string[];
  }
> = {
  ja: {
    title: '体温チェック',
    add: '体温データを追加',
    addAnother: '続けて体温を入力する',
    history: '最近の体温データ',
    wholeHistory: '体温データ一覧',
    empty: '体温チェックの記録がありません',
    aboutTitle: '体温について',
    about:
      '平熱は一日の中で変化し、朝は低く、夕方から夜にかけて高くなります。平均は37度を少し下回るくらいですが、もっと低い方や高い方もいます。\n体温は、激しい運動、気温や湿度、月経周期などの影響を受けます。病気のときに体温が上がることを「発熱」といいます。',
    weeklyAverage: '週平均',
    weekdays: ['日', '月', '火', '水', '木', '金', '土'],
  },
  en: {
    title: 'Temperature check record',
    add: 'Add temperature',
    addAnother: 'Continue to enter body temperature',
    history: 'Recent history',
    wholeHistory: 'Body temperature data list',
    empty: 'No temperature record',
    aboutTitle: 'About body temperature',
    about:
      'Normal body temperature changes over the day: it is lower in the morning and higher in the evening and at night. On average it is a little under 37 degrees, but for some people it is lower or higher.\nBody temperature is influenced by hard exercise, by the temperature and humidity around you and by the menstrual cycle. When it rises because of an illness, this is called a fever.',
    weeklyAverage: 'Weekly average',
    weekdays: ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT'],
  },
  vi: {
    title: 'Kiểm tra nhiệt độ',
    add: 'Thêm nhiệt độ',
    addAnother: 'Tiếp tục nhập nhiệt độ',
    history: 'Dữ liệu gần đây',
    wholeHistory: 'Danh sách nhiệt độ',
    empty: 'Chưa có dữ liệu nhiệt độ',
    aboutTitle: 'Về nhiệt độ cơ thể',
    about:
      'Nhiệt độ bình thường thay đổi trong ngày: buổi sáng thấp hơn, chiều tối và ban đêm cao hơn. Trung bình hơi dưới 37 độ, nhưng có người thấp hơn hoặc cao hơn.\nNhiệt độ cơ thể chịu ảnh hưởng của vận động mạnh, nhiệt độ và độ ẩm bên ngoài, chu kỳ kinh nguyệt. Khi nhiệt độ tăng do bệnh thì gọi là sốt.',
    weeklyAverage: 'Trung bình tuần',
    weekdays: ['CN', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7'],
  },
  hi: {
    title: 'तापमान की जाँच',
    add: 'तापमान जोड़ें',
    addAnother: 'एक और तापमान दर्ज करें',
    history: 'हाल का डेटा',
    wholeHistory: 'तापमान डेटा की सूची',
    empty: 'तापमान का कोई रिकॉर्ड नहीं है',
    aboutTitle: 'शरीर के तापमान के बारे में',
    about:
      'सामान्य तापमान दिन भर बदलता है: सुबह कम और शाम तथा रात में अधिक रहता है। औसत 37 डिग्री से थोड़ा कम होता है, पर कुछ लोगों में इससे कम या अधिक भी हो सकता है।\nशरीर के तापमान पर कड़ी कसरत, बाहर के तापमान और नमी, तथा मासिक धर्म चक्र का असर पड़ता है। बीमारी में तापमान बढ़ने को बुखार कहते हैं।',
    weeklyAverage: 'साप्ताहिक औसत',
    weekdays: ['रवि', 'सोम', 'मंगल', 'बुध', 'गुरु', 'शुक्र', 'शनि'],
  },
  pt: {
    title: 'Verificação da temperatura corporal',
    add: 'Adicionar temperatura',
    addAnother: 'Registrar outra temperatura',
    history: 'Dados recentes',
    wholeHistory: 'Lista de temperaturas',
    empty: 'Nenhuma temperatura registrada',
    aboutTitle: 'Sobre a temperatura corporal',
    about:
      'A temperatura normal varia ao longo do dia: é mais baixa de manhã e mais alta no fim da tarde e à noite. Em média fica um pouco abaixo de 37 graus, mas em algumas pessoas é mais baixa ou mais alta.\nA temperatura corporal é influenciada por exercício intenso, pela temperatura e umidade do ambiente e pelo ciclo menstrual. Quando sobe por causa de uma doença, chama-se febre.',
    weeklyAverage: 'Média semanal',
    weekdays: ['DOM', 'SEG', 'TER', 'QUA', 'QUI', 'SEX', 'SÁB'],
  },
  zh: {
    title: '体温检查',
    add: '添加体温数据',
    addAnother: '继续输入体温',
    history: '最近的体温数据',
    wholeHistory: '体温数据一览',
    empty: '没有体温检查记录',
    aboutTitle: '关于体温',
    about:
      '正常体温在一天中会有变化：早晨较低，傍晚到夜间较高。平均略低于37度，但也有人更低或更高。\n体温会受到剧烈运动、气温和湿度、月经周期等影响。因生病而体温升高称为发烧。',
    weeklyAverage: '周平均',
    weekdays: ['日', '一', '二', '三', '四', '五', '六'],
  },
  ar: {
    title: 'فحص درجة حرارة الجسم',
    add: 'إضافة درجة حرارة',
    addAnother: 'إدخال درجة حرارة أخرى',
    history: 'أحدث البيانات',
    wholeHistory: 'قائمة درجات الحرارة',
    empty: 'لا توجد درجات حرارة مسجلة',
    aboutTitle: 'عن درجة حرارة الجسم',
    about:
      'تتغير الحرارة الطبيعية خلال اليوم: تكون أقل صباحًا وأعلى مساءً وليلًا. متوسطها أقل بقليل من 37 درجة، وقد تكون أقل أو أعلى لدى بعض الناس.\nتتأثر حرارة الجسم بالمجهود الشديد وبحرارة الجو ورطوبته وبالدورة الشهرية. وارتفاعها بسبب المرض يسمى حمى.',
    weeklyAverage: 'متوسط الأسبوع',
    weekdays: ['أحد', 'إثنين', 'ثلاثاء', 'أربعاء', 'خميس', 'جمعة', 'سبت'],
  },
};
