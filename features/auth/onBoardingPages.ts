import type { OnBoardingPageProps } from './OnBoardingPage';

/** The same in every language. */
export const onBoardingPages: OnBoardingPageProps[] = [
  {
    color: 'primary',
    title: '24時間365日、\nスマホでかんたん。医師に相談。',
    description:
      'Tavroは24時間365日医師に相談できるアプリです。\n「仕事が忙しくて病院に行く時間がない...」\n「子供が夜中に熱を...」\nそんなとき、Tavroなら気軽にお医者さんに相談いただけます。',
    image: require('@/src/assets/images/auth/on-boarding-first.png'),
  },
  {
    color: 'primary',
    title: '体調不良を感じたときに\nいつでも気軽にチャットボット問診',
    description:
      '「体調悪いけど病院に行ったほうがいいのかな...」\n「この症状放っておいて大丈夫？」\nそんなときにも、Tavroならチャットボットで気軽に相談が可能です。',
    image: require('@/src/assets/images/auth/on-boarding-second.png'),
  },
  {
    color: 'red',
    title: 'あなたの症状に合わせて、\n市販薬のアドバイスも',
    description:
      'あなたの症状に合った「疑い病名」「推奨する受診行動」「おすすめの診療科」「おすすめの市販薬」を最速3分でお伝えします。',
    image: require('@/src/assets/images/auth/on-boarding-fourth.png'),
  },
  {
    color: 'red',
    title: '医療機関・ドラッグストアの情報も',
    description:
      'お近くの医療機関・ドラッグストアをお探しいただけます。あなたの健康にまつわる悩みをTavroはシームレスに解決します。',
    image: require('@/src/assets/images/auth/on-boarding-third.png'),
  },
];
