import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TitleHeader } from '@/ui/TitleHeader';
import { DoctorName } from './DoctorName';
import { FeedbackForm } from './FeedbackForm';

/** The form alone; it begins with the best rating. */
export function DoctorFeedbackDetail({ route }: ScreenProps<'MedicalRecord/DoctorFeedbackDetail'>) {
  const { consultationId, doctor } = route.params;
  return (
    <Screen background="gray9" header={<TitleHeader back>詳細</TitleHeader>}>
      <ScrollContainer>
        <View style={styles.card}>
          <DoctorName doctor={doctor} isRaised />
          <FeedbackForm consultationId={consultationId} doctorId={doctor?.id} firstRating={5} />
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 72, padding: 20, borderRadius: 12, backgroundColor: '#fff' },
});
