import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hospitalInfo } from '@/app/facility';
import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { useFamilyDoctor } from '@/app/stores/familyDoctor';
import { usePatients } from '@/app/stores/patients';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { avatarImage } from '@/ui/avatarImage';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { FacilityInfo } from '@/ui/FacilityInfo';
import { Gradient } from '@/ui/Gradient';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { MemberChip } from '@/ui/members/MemberChip';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { TabButton } from '@/ui/TabButton';
import { TabButtonGroup } from '@/ui/TabButtonGroup';
import { ThemedText } from '@/ui/ThemedText';
import { HospitalDoctors } from './HospitalDoctors';
import { detailTexts } from './texts';
import { useFamilyDoctorAlerts } from './useFamilyDoctorAlerts';

/** A hospital that is a member's family doctor, or may become it. */
export function FamilyDoctorDetail({ route }: ScreenProps<'FamilyDoctor/FamilyDoctorDetail'>) {
  const { privateDoctor: hospital, patientId, isFromFamilyDoctorOnline } = route.params;
  const texts = useScreenTexts(detailTexts);
  const { privateDoctorsList } = useFamilyDoctor().state;
  const { patients } = usePatients().state;
  const member = patientId ? patients.find(({ id }) => id === patientId) : patients.at(0);
  const [tab, setTab] = useState<'detail' | 'doctor'>('detail');
  const { isBusy, registerAlert, unregisterAlert } = useFamilyDoctorAlerts();

  const chosen = privateDoctorsList.find(({ patient }) => patient.id === member?.id)?.privateDoctors;
  const isRegistered = !!chosen?.some(({ id }) => id === hospital.id);
  const canShare = hospital.can_share_patient_info === true;
  const showList = () =>
    openRoute(
      isFromFamilyDoctorOnline
        ? 'FamilyDoctor/FamilyDoctorOnlineApprove'
        : 'FamilyDoctor/FamilyDoctorManagement',
    );

  return (
    <Screen
      background="gray9"
      header={
        <ConsultationHeader
          statusBarColor="gray9"
          backgroundColor="gray9"
          close={goBack}
          leading={
            isRegistered && (
              <Gradient color="green2" style={styles.pill}>
                <ThemedText size="s3" weight="bold" color="white">
                  ★{texts.familyDoctor}
                </ThemedText>
              </Gradient>
            )
          }
        >
          <View style={styles.member}>
            <MemberChip member={member} icon="others" />
          </View>
        </ConsultationHeader>
      }
    >
      <ScrollContainer>
        <View style={styles.card}>
          <ShadowAvatar
            size={106}
            image={avatarImage(hospital.hospital_img, 'hospital')}
            style={styles.picture}
          />
          {member && !chosen && <Loading />}
          {member && chosen && !isRegistered && (
            <View>
              <GradientButton
                size="l"
                isLoading={isBusy}
                onPress={() => registerAlert(hospital, member, showList)}
              >
                {texts.registBtn}
              </GradientButton>
              <ThemedText size="m1" align="center" color={canShare ? 'green2' : 'gray10'} style={styles.note}>
                {canShare ? `✓ ${texts.ableShare}` : `! ${texts.unableShare}`}
              </ThemedText>
            </View>
          )}
          <ThemedText weight="bold" size="m3" align="center" accessibilityRole="header">
            {hospital.hospital_name}
          </ThemedText>
          <TabButtonGroup color="gray9">
            <TabButton color="white" isActive={tab === 'detail'} onPress={() => setTab('detail')}>
              {texts.tabDetail}
            </TabButton>
            <TabButton color="white" isActive={tab === 'doctor'} onPress={() => setTab('doctor')}>
              {texts.tabDoctor}
            </TabButton>
          </TabButtonGroup>
          {tab === 'detail' ? (
            <FacilityInfo {...hospitalInfo(hospital)} texts={texts} />
          ) : (
            <HospitalDoctors hospitalId={hospital.id} nobody={texts.notFoundDoctor} />
          )}
          {member && isRegistered && (
            <GradientButton
              size="l"
              color="red"
              isLoading={isBusy}
              onPress={() => unregisterAlert(hospital, member)}
            >
              {texts.unregistBtn}
            </GradientButton>
          )}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  member: { alignItems: 'center' },
  pill: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 14 },
  card: { gap: 16, margin: 8, padding: 16, borderRadius: 16, backgroundColor: '#fff' },
  picture: { alignSelf: 'center' },
  note: { marginTop: 8 },
});
