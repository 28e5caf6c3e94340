import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '@/app/navigation';
import { useFamilyDoctorDispatch } from '@/app/stores/familyDoctor';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { MemberDoctors } from './MemberDoctors';
import { dialogTexts, listTexts } from './texts';
import { useMemberList } from './useMemberList';

/** Every member's family doctors, as the last step for a member who has just joined their city. */
export function FamilyDoctorManagement() {
  const { title, familyDoctorSelection, skipBtn } = useScreenTexts(listTexts);
  const { unregistBtn } = useScreenTexts(dialogTexts);
  const { isBusy, isLoading, entries, ...actions } = useMemberList();
  const dispatch = useFamilyDoctorDispatch();
  const { bottom } = useSafeAreaInsets();
  // However it is left, the next visit shows everybody.
  useEffect(() => () => dispatch({ type: 'UPDATE_NEW_ACCESS_PATIENT' }), [dispatch]);

  const backToHomeTab = () => {
    dispatch({ type: 'INIT' });
    openRoute('Tab/HomeTab');
  };
  return (
    <Screen
      isBusy={isBusy}
      header={
        <ConsultationHeader back={backToHomeTab} statusBarColor="white" backgroundColor="white">
          <ThemedText weight="bold" color="primary" align="center" accessibilityRole="header">
            {title}
          </ThemedText>
        </ConsultationHeader>
      }
    >
      <ScrollContainer>
        {isLoading && <Loading />}
        <View style={styles.list}>
          {entries.map((entry) => (
            <MemberDoctors
              key={entry.patient.id}
              entry={entry}
              choice={familyDoctorSelection}
              removal={unregistBtn}
              {...actions}
            />
          ))}
        </View>
      </ScrollContainer>
      <Touchable onPress={backToHomeTab} style={[styles.skip, { marginBottom: bottom }]}>
        <ThemedText underline color="gray3" align="center">
          {skipBtn}
        </ThemedText>
      </Touchable>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 8 },
  skip: { minHeight: 60, justifyContent: 'center' },
});
