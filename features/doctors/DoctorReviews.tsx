import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { modelConverter } from '@/app/modelConverter';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { StarIcon } from '@/ui/icons/StarIcon';
import { Loading } from '@/ui/Loading';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** What patients have written of a doctor. */
export function DoctorReviews({ doctorId }: { doctorId: number }) {
  const { token } = useAuth().state;
  const { value, failure, reload } = useLoaded(doctorId, ['rating'], async (id) =>
    resultOf(await tavroRailsApi.doctor.doctorGetDoctorFeedBacks(token, id)),
  );
  if (!value) return <Loading failure={failure} reload={reload} />;
  if (!value.feed_backs?.length) {
    return (
      <ThemedText color="gray3" align="center" style={styles.none}>
        {IMLocalized('txt_no_reviews')}
      </ThemedText>
    );
  }
  return (
    <View style={styles.list}>
      {value.feed_backs.map((entry, place) => {
        const review = modelConverter.convertFeedback(entry);
        if (!review) return null;
        return (
          <View key={place} style={styles.review}>
            <View style={styles.stars} accessible accessibilityLabel={`★${review.rating}`}>
              {[1, 2, 3, 4, 5].map((star) => (
                <StarIcon key={star} size={18} color={star <= review.rating ? 'gradient' : '#bdbdbd'} />
              ))}
              <ThemedText weight="bold" color="primary">
                {review.rating}
              </ThemedText>
            </View>
            <ThemedText color="gray2">{review.text}</ThemedText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  none: { paddingVertical: 32 },
  list: { gap: 12, marginTop: 16 },
  review: { padding: 12, borderRadius: 12, backgroundColor: primaryTheme.color.gray6 },
  stars: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4 },
});
