import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PatientModel } from '@/api/rails/patientModel';
import { isWithinAge } from '@/app/helpers/isWithinAge';
import { useAuth } from '@/app/stores/auth';
import { useFamilyDoctorDispatch } from '@/app/stores/familyDoctor';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { DescriptionText } from '@/ui/DescriptionText';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { SectionTitle } from '@/ui/SectionTitle';
import { MemberDoctors } from './MemberDoctors';
import { dialogTexts, listTexts } from './texts';
import { useMemberList } from './useMemberList';

/** The members with their family doctors, and who of them the city offers one. */
export function FamilyDoctorOnlineApprove() {
  const { title, description, familyDoctorSelection, notPossible } = useScreenTexts(listTexts);
  const { unregistBtn } = useScreenTexts(dialogTexts);
  const { super_city } = useAuth().state;
  const { isBusy, isLoading, entries, ...actions } = useMemberList({ isFromFamilyDoctorOnline: true });
  const dispatch = useFamilyDoctorDispatch();
  useEffect(() => dispatch({ type: 'UPDATE_NEW_ACCESS_PATIENT' }), [dispatch]);

  const isAvailable = (member: PatientModel) =>
    super_city ? isWithinAge(member, super_city) : !!member.super_city;
  return (
    <Screen isBusy={isBusy} header={<FloatingHeader close statusBarColor="white" />}>
      <ScrollContainer>
        <View style={styles.content}>
          <SectionTitle hasSquare={false}>{title}</SectionTitle>
          <DescriptionText>{description}</DescriptionText>
          {isLoading && <Loading />}
          {entries.map((entry) => (
            <MemberDoctors
              key={entry.patient.id}
              entry={entry}
              choice={familyDoctorSelection}
              notPossible={isAvailable(entry.patient) ? undefined : notPossible}
              removal={unregistBtn}
              {...actions}
            />
          ))}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 8 } });
