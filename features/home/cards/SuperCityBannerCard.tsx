import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { avatarImage } from '@/ui/avatarImage';
import { Gradient, type GradientPreset } from '@/ui/Gradient';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Banner {
  color: GradientPreset;
  title: string;
  line: string;
  question: string;
  explanation: string;
  /** Points from the texts to what they offer. */
  hasArrow?: boolean;
}

interface Props {
  onSubscribe: () => void;
}

/** Invites to a city's service, with the doctors who stand behind it. */
function SuperCityBannerCard({
  color,
  title,
  line,
  question,
  explanation,
  hasArrow = false,
  onSubscribe,
}: Banner & Props) {
  const { token } = useAuth().state;
  const { value: doctors = [] } = useLoaded(token, [], async () =>
    resultOf(await tavroRailsApi.doctor.homeScreenDoctors(token)),
  );

  const confirm = async () => {
    const isWanted = await ask(question, explanation, [
      { text: 'やめる', style: 'cancel' },
      { text: 'はい', value: true },
    ]);
    if (isWanted) onSubscribe();
  };
  return (
    <Touchable
      accessibilityLabel={`${title} ${line}`}
      activeOpacity={0.86}
      onPress={confirm}
      style={styles.banner}
    >
      <Gradient color={color} style={styles.card}>
        <View style={styles.texts}>
          {hasArrow && (
            <Svg width={68} height={21} viewBox="0 0 68 21" style={styles.arrow}>
              <Path d="M0 7h52v-7l16 10.5-16 10.5v-7h-52z" fill="#fff" fillOpacity={0.3} />
            </Svg>
          )}
          <ThemedText color="white" size="l0" weight="bold">
            {title}
          </ThemedText>
          <ThemedText color="white" size="m1">
            {line}
          </ThemedText>
        </View>
        <View style={styles.badge}>
          <ThemedText
            color="darkblue"
            weight="bold"
            align="center"
            lineHeight={18}
            maxFontSizeMultiplier={1.2}
          >
            {'登録\n無料'}
          </ThemedText>
        </View>
      </Gradient>
      <View style={styles.doctors}>
        {doctors.slice(0, 4).map(({ id, profile_image }) => (
          <ShadowAvatar key={id} size={58} image={avatarImage(profile_image)} />
        ))}
      </View>
    </Touchable>
  );
}

export const SuperCityBannerCardNeruka = (props: Props) => (
  <SuperCityBannerCard
    color="green3"
    title="ネルカ市休日夜間デジタル急患センター利用開始"
    line={'医療相談は無料になります。\nオンライン診療は保険適用です。'}
    question="ネルカ市スーパーシティ登録"
    explanation="ネルカ市休日夜間小児デジタル急患センターへの登録を行います。よろしいですか。"
    {...props}
  />
);

export const SuperCityBannerCardTowara = (props: Props) => (
  <SuperCityBannerCard
    color="green4"
    title={'トワラ市小児オンライン\n相談サービス登録'}
    line={'平日18時から翌9時、\n土日祝日24時間無料で相談できます。'}
    question="トワラ市小児オンライン相談サービス登録"
    explanation="トワラ市小児オンライン相談サービスへの登録を行います。よろしいですか？"
    hasArrow
    {...props}
  />
);

const styles = StyleSheet.create({
  banner: { paddingBottom: 30 },
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 20,
    paddingBottom: 40,
    borderRadius: primaryTheme.cornerRadius.l,
  },
  texts: { flex: 1, gap: 8 },
  arrow: { position: 'absolute', top: 26, end: 0 },
  badge: {
    width: 49,
    height: 49,
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: '#fff',
    transform: [{ rotate: '15deg' }],
  },
  doctors: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
});
