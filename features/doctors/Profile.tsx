import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { answerOpener, goBack, replaceRoute, type ScreenProps } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { BottomFixedButton } from '@/ui/BottomFixedButton';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { StethoscopeIcon } from '@/ui/icons/StethoscopeIcon';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { DoctorProfileCard } from './DoctorProfileCard';

/** A doctor, whom the user may ask for by name. */
export function Profile({ route }: ScreenProps<'Doctor/Profile'>) {
  const { id, isFavorite, backTo, designationBackTo } = route.params;
  const { token } = useAuth().state;
  const {
    value: doctor,
    failure,
    reload,
  } = useLoaded(id, ['rating'], async () => resultOf(await tavroRailsApi.doctor.doctorGetDoctor(token, id)));
  const fee = doctor?.nomination_fee ?? '';
  const canBeNamed = fee !== '';
  const nominate = () => {
    if (designationBackTo) answerOpener(designationBackTo, { designatedDoctorId: id });
    else replaceRoute('Consultation', { designatedDoctorId: id });
  };
  return (
    <Screen
      background="gray6"
      header={<FloatingHeader close={backTo ? () => answerOpener(backTo) : goBack} />}
    >
      <ScrollContainer bottomButton={canBeNamed ? 'l' : undefined}>
        {doctor ? (
          <DoctorProfileCard key={doctor.id} doctor={doctor} isFavorite={isFavorite} />
        ) : (
          <Loading failure={failure} reload={reload} />
        )}
      </ScrollContainer>
      {canBeNamed && (
        <BottomFixedButton
          size="xl"
          accessibilityLabel={`${IMLocalized('txt_consult')} ${IMLocalized('txt_consultFess')}${fee}pt`}
          onPress={nominate}
        >
          <View style={styles.button}>
            <StethoscopeIcon size={35} color="white" />
            <View style={styles.texts}>
              <ThemedText color="white" weight="bold" align="center">
                {IMLocalized('txt_consult')}
              </ThemedText>
              <ThemedText color="white" weight="bold" align="center">
                {`${IMLocalized('txt_consultFess')}${fee}pt`}
              </ThemedText>
            </View>
          </View>
        </BottomFixedButton>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 12, maxWidth: '100%' },
  texts: { flexShrink: 1 },
});
