import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConsultations } from '@/app/consultation/useConsultations';
import type { ScreenProps } from '@/app/navigation';
import { useConsultationDispatch } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { BarePageList } from '@/ui/BarePageList';
import { ConsultationListItem, openConsultation } from '@/ui/consultations/ConsultationListItem';
import { Loading } from '@/ui/Loading';
import { PatientDropdown } from '@/ui/members/PatientDropdown';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';

const memberChoice = {
  title: '利用者を選択',
  description: '相談の結果を表示する利用者を選択してください。',
};

/** What the family, or one member of it, has asked doctors. */
export function ConsultationRecordList({ route }: ScreenProps<'ConsultationRecordList'>) {
  const dispatch = useConsultationDispatch();
  const { patients } = usePatients().state;
  const patient = patients.find(({ id }) => id === route.params?.patientId);
  const { rows, isLoading, hasFailed, loadMore, retry } = useConsultations(patient?.id);

  useEffect(
    () => dispatch({ type: 'UPDATE_DISEASE_TYPE_AND_RESET', diseaseType: 'Consultation' }),
    [dispatch],
  );

  return (
    <Screen
      header={
        <TitleHeader back="Tab" inline>
          相談履歴
        </TitleHeader>
      }
    >
      <BarePageList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ConsultationListItem record={item} onPress={() => openConsultation(item)} />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <View style={styles.picker}>
            <PatientDropdown modal={memberChoice} patient={patient} />
          </View>
        }
        ListEmptyComponent={
          rows && (
            <ThemedText weight="bold" color="gray4" align="center" style={styles.empty}>
              相談の記録がありません。
            </ThemedText>
          )
        }
        ListFooterComponent={
          !rows || isLoading || hasFailed ? <Loading hasFailed={hasFailed} reload={retry} /> : undefined
        }
        onEndReached={loadMore}
        onEndReachedThreshold={0.2}
      />
    </Screen>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  picker: { paddingVertical: 16 },
  gap: { height: 16 },
  empty: { marginVertical: 48 },
});
