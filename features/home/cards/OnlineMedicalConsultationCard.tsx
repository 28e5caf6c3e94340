import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { kv } from '@/platform/kv';
import { HomeServiceTile } from './HomeServiceTile';
import { cityServiceTexts } from './texts';

/** What the user's city offers its residents: online care and free consultations. */
export function OnlineMedicalConsultationCard() {
  const { patients } = usePatients().state;
  const isCompact = useAuth().state.super_city?.is_online_medical === true;
  const texts = useScreenTexts(cityServiceTexts, 'en');
  const isFreeNow = patients.some((patient) => patient.super_city_consultation_available);

  const openOnlineCare = async () => {
    // The guide notes there that it was read to its end.
    const hasReadGuide = await kv.get('AgreeOnlineMedicalConsultation').catch(() => null);
    openRoute(
      hasReadGuide
        ? 'OnlineMedical/OnlineMedicalPatientList'
        : 'OnlineMedical/OnlineMedicalConsultationGuideline',
    );
  };
  const consult = () => {
    if (isFreeNow) return openRoute('Consultation', {});
    showAlert(texts.txtConsultationDisableAlertTitle, texts.txtConsultationDisableAlertMesg, [
      { text: texts.txtClose, style: 'cancel' },
    ]);
  };

  const hasOnlineCare = patients.some((patient) => patient.super_city_online_medical_available);
  const hasConsultation = patients.some((patient) => patient.super_city?.is_consultation);
  if (!hasOnlineCare && !hasConsultation) return null;
  return (
    <View style={styles.row}>
      {hasOnlineCare && (
        <HomeServiceTile
          title={texts.txtMedicalTitle}
          subtitle={texts.txtMedicalSubtitle}
          description={texts.txtMedicalDescription}
          color="primary"
          picture="stethoscope"
          isStretch={!isCompact}
          onPress={openOnlineCare}
        />
      )}
      {hasConsultation && (
        <HomeServiceTile
          title={texts.txtConsultationTitle}
          subtitle={isFreeNow ? texts.txtConsultationSubtitle : texts.txtConsultationSubtitleDistable}
          color={isFreeNow ? 'primary' : 'gray3'}
          picture="comments"
          lineHeight={20}
          isStretch={!isCompact}
          titleFontSize={isCompact ? 'm3' : 'l0'}
          onPress={consult}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
