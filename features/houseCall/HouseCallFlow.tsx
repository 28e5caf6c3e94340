import { StyleSheet, View } from 'react-native';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

export const HouseCallClinicNote = () => (
  <View style={styles.note}>
    <ThemedText weight="bold" color="white">
      往診を実施するクリニックについて
    </ThemedText>
    <ThemedText color="white">お近くの弊社が契約しているクリニックが医師を派遣いたします</ThemedText>
  </View>
);

const steps = [
  {
    number: '①',
    title: 'Tavroアプリで往診の依頼',
    text: 'アプリ内の往診ボタンから、問診を回答後、医療事務スタッフからの電話をお待ちください。往診可能かの判断は、医師及び医療機関スタッフが行います。往診可能な場合、医師の到着予想時間等詳細をお伝えします。',
  },
  {
    number: '②',
    title: '医師が自宅へ訪問',
    text: '医師がご自宅へと訪問します。病院の待合室で長い時間お待ち頂く必要はございませんので、ご自宅で安静にお待ち下さい。医師は専用ドライバーと訪問しますので、駐車場のご心配はありません。\n※お子さまの場合は医療証もご準備下さい。',
  },
  {
    number: '③',
    title: 'ご自宅で診察・検査',
    text: '往診の時間になりましたら、医師がご自宅へと訪問いたします。\nご自宅の玄関やマンションのエントランスでの診察することも可能ですので、ご希望の場合はお気軽に医療事務スタッフにお申し付けください。',
  },
  {
    number: '④',
    title: 'お薬のお渡し',
    text: '往診費用については、後日請求書を送付させていただきますので、銀行振込みにてお支払いください。',
  },
];

export const HouseCallFlowSteps = () =>
  steps.map(({ number, title, text }, index) => (
    <View key={number}>
      {index > 0 && (
        <View style={styles.arrow}>
          <ChevronDownIcon size={24} color="primary" />
        </View>
      )}
      <View style={styles.title}>
        <ThemedText weight="bold" size="m3" color="green2">
          {number}
        </ThemedText>
        <ThemedText weight="bold" size="m3" color="primary" style={styles.name}>
          {title}
        </ThemedText>
      </View>
      <ThemedText size="m1" color="gray2">
        {text}
      </ThemedText>
    </View>
  ));

const styles = StyleSheet.create({
  note: { gap: 4, padding: 16, borderRadius: 12, backgroundColor: primaryTheme.color.darkblue },
  arrow: { alignItems: 'center', marginBottom: 12 },
  title: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  name: { flexShrink: 1 },
});
