import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Divider } from '@/ui/Divider';
import { HeroPage } from '@/ui/HeroPage';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';

/** The points that came and went. */
export function PointHistory() {
  const { token } = useAuth().state;
  const { value: days, ...loading } = useLoaded(
    token,
    ['purchase', 'consultation', 'cancellation'],
    async (token) => listOf(await tavroRailsApi.pointPurchase.patientGetPointHistories(token)),
  );

  return (
    <Screen header={<TitleHeader back>{IMLocalized('txt_pointHistory')}</TitleHeader>}>
      <HeroPage>
        {!days && <Loading {...loading} />}
        {days
          ?.flatMap(({ history }) => history)
          .map(({ id, created_at, referral_point, referral_text }) => (
            <View key={id} style={styles.entry}>
              <ThemedText size="s3" color="gray3">
                {created_at}
              </ThemedText>
              <ThemedText size="l1" weight="bold" color={referral_point > 0 ? 'green' : 'red'}>
                {referral_point}pt
              </ThemedText>
              <ThemedText size="m1" color="gray3" style={styles.text}>
                {referral_text}
              </ThemedText>
              <Divider />
            </View>
          ))}
      </HeroPage>
    </Screen>
  );
}

const styles = StyleSheet.create({
  entry: { marginBottom: 12 },
  text: { marginBottom: 12 },
});
