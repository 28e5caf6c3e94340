import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { openPage } from '@/app/openPage';
import { Refusal } from '@/app/reply';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { GradientButton } from '@/ui/GradientButton';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';

async function findBookingPage() {
  const { data } = await tavroRailsApi.houseCall.getHomeCallUrl();
  if (!data.url) throw new Refusal();
  return data.url;
}

/** What a house call is, and the way to the partner who takes the bookings. */
export function HouseCall() {
  const { value: url, isLoading } = useLoaded(true, [], findBookingPage);
  const [isBusy, run] = useBusy();
  const book = () => run(async () => url ?? findBookingPage(), openPage);
  return (
    <Screen background="gray6" header={<ConsultationHeader back />}>
      <ScrollContainer>
        <View style={styles.content}>
          <ThemedText weight="bold" size="m3" align="center" accessibilityRole="header">
            【往診とは？】
          </ThemedText>
          <ThemedText color="gray2">
            {`夜間・休日の急な体調不良の際に、医師が自宅に伺い診察〜薬の処方まで行います。
こどもから大人まで、どなたでもご利用頂け、夜中に慌てて救急病院へと行く必要がないので、病院で感染症を移される心配もありません。`}
          </ThemedText>
          <GradientButton size="x" isLoading={isLoading || isBusy} onPress={book}>
            往診を依頼する
          </GradientButton>
          <View style={styles.box}>
            <ThemedText weight="bold" align="center" accessibilityRole="header">
              【往診サービスのご案内】
            </ThemedText>
            <ThemedText size="m1" color="gray2">
              往診の対応（予約・訪問）は、株式会社ラフェンのサービス「ラフェン」が行っています。往診をご希望の方は、上記ボタンからラフェンの予約サイトへお進みください。
            </ThemedText>
            <ThemedText size="m1" color="gray2">
              ※ 上記ボタンより往診予約をした場合、交通費は無料になります
            </ThemedText>
            <ThemedText size="m1" color="gray2">
              ※当サービスからラフェン社への個人情報の提供は行いません
            </ThemedText>
          </View>
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 8 },
  box: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: '#fff' },
});
