import type { ImageSourcePropType } from 'react-native';

export interface GuidePageContent {
  title?: string;
  /** What using the service costs */
  hasFees?: boolean;
  description: string;
  image: ImageSourcePropType;
  /** Leads to a fuller explanation on the web. */
  hasLink?: boolean;
}

export const guidePages: readonly GuidePageContent[] = [
  {
    description: `※症状や病気によっては、オンライン診療に適さない場合があります。医師の判断により、医療機関での対面診療をお願いすることがあります。
※お住まいの地域に対応できる医療機関がない場合は、ご利用いただけません。
※Tavroのオンライン診療は、医療機関と患者さまをつなぐ場を提供するものです。診療とお薬の説明は、医療機関が行います。`,
    image: require('@/src/assets/images/onlineMedicalConsultation/online-medical-consultation-guide-first.png'),
  },
  {
    title: 'Tavroのオンライン診療はクレジットカード決済にのみ対応しています',
    hasFees: true,
    description: `※保険証の情報は、必ず受診前にご登録ください。受診後に登録された場合は適用されず、費用は全額自己負担となります。
※保険診療の診療費と調剤費は、法令にもとづいて計算されます。自由診療の費用は、診療の際に医師とご相談ください。
※オンライン診療の前に、ビデオ通話による診療前相談を行います。
※診療前相談で医師がオンライン診療に適さないと判断した場合、オンライン診療は行われません。`,
    image: require('@/src/assets/images/onlineMedicalConsultation/online-medical-consultation-guide-second.png'),
  },
  {
    description: `画面の案内に沿って、予約できる時間を選び、予約を確定してください。
予約が確定すると、診察室のリンクをお届けします。予約時間の10分前に入室してください。
診療の開始は、予約時間より遅れることがあります。
診療が始まるまで、そのまま入室してお待ちください。`,
    image: require('@/src/assets/images/onlineMedicalConsultation/online-medical-consultation-guide-third.png'),
    hasLink: true,
  },
  {
    description: `受診の前に、画面の案内に沿って、症状や病歴などの事前問診にお答えください。
顔色がわかるように、カメラをオンにし、映像のフィルターはオフにしてください。
明るく静かな部屋で受診してください。`,
    image: require('@/src/assets/images/onlineMedicalConsultation/online-medical-consultation-guide-fourth.png'),
    hasLink: true,
  },
  {
    description: `お薬は、診療の際にご案内する指定の薬局でお受け取りください。
薬局には、保険証と医療福祉費受給者証をお持ちください。
処方箋はTavroから薬局へ送りますので、お持ちいただく必要はありません。`,
    image: require('@/src/assets/images/onlineMedicalConsultation/online-medical-consultation-guide-fifth.png'),
    hasLink: true,
  },
];
