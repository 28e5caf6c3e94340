import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { MenuRow } from '@/ui/MenuRow';
import { TabPage } from '../TabPage';
import { SchoolContactRow } from './SchoolContactRow';
import { recordTexts } from './texts';
import { useConsultationNotice } from './useConsultationNotice';
import { useHasMissedTemperature } from './useHasMissedTemperature';
import { useHasVaccineNotice } from './useHasVaccineNotice';

/** The way to all that is on record for the family. */
export function MedicalRecordTabScreen() {
  const { isVeltoUser, super_city } = useAuth().state;
  const { patients } = usePatients().state;
  const reportOwner = useOwnerEvent();
  const texts = useScreenTexts(recordTexts, 'en');
  const consultations = useConsultationNotice(texts);
  const temperature = useHasMissedTemperature();
  const hasVaccineNotice = useHasVaccineNotice();
  const refresh = () => {
    void consultations.reload();
    void temperature.reload();
  };

  const vaccines = (
    <MenuRow
      title={texts.txtVaccineRecords}
      icon="needle"
      notification={hasVaccineNotice ? texts.txtReceivedConfirmationNotice : undefined}
      onPress={() => {
        if (!isVeltoUser) reportOwner('_DigitalVaccineListClick');
        openRoute('Consultation', { diseaseType: 'VaccineRecord' });
      }}
    />
  );
  if (isVeltoUser) {
    return (
      <TabPage refresh={refresh}>
        <MenuRow
          title={texts.txtTemperature}
          icon="temperaturePlus"
          notification={temperature.hasMissed ? texts.txtEnteredTemperatureYet : undefined}
          onPress={() => openRoute('MedicalRecord/BodyTemperatureRecord')}
        />
        {vaccines}
      </TabPage>
    );
  }

  const isShowFuri = patients.some(({ company_detail }) => company_detail?.is_ruby_mental_health_observation);
  return (
    <TabPage refresh={refresh}>
      <MenuRow
        title={texts.txtConsultationHistory}
        icon="comments"
        notification={consultations.notice}
        onPress={() => {
          reportOwner('_ConsultationHistoryListClick');
          openRoute('MedicalRecord/ConsultationRecordList');
        }}
      />
      <MenuRow
        title={texts.txtStressCheck}
        icon="heartbeat"
        onPress={() => {
          reportOwner('_StressCheckListClick');
          openRoute('MedicalRecord/StressCheckRecordList');
        }}
      />
      <SchoolContactRow title={texts.txtSchoolCheck1} reminder={texts.txtSchoolCheckNofify1} />
      {vaccines}
      <MenuRow
        title={texts.txtQuestionnaire}
        icon="questionnaire"
        onPress={() => openRoute('MedicalRecord/QuestionnaireRecord')}
      />
      {patients.some(({ is_big_check }) => is_big_check) && (
        <MenuRow
          title={texts.txtMentalCheck}
          isShowFuri={isShowFuri}
          icon="mentalCheck"
          onPress={() => openRoute('MedicalRecord/MentalCheckRecord', { isShowFuri })}
        />
      )}
      <MenuRow
        title={texts.txtHealthCondition}
        icon="homeCare"
        onPress={() => openRoute('MedicalRecord/HealthConditionRecord')}
      />
      <MenuRow
        title={texts.txtTemperature}
        icon="temperaturePlus"
        onPress={() => {
          reportOwner('_TemperatureCheckListClick');
          openRoute('MedicalRecord/BodyTemperatureRecord');
        }}
      />
      {super_city?.is_online_medical && (
        <MenuRow
          title={texts.txtOnlineMedicalConsultationHistory}
          icon="onlineMedical"
          onPress={() => {
            reportOwner('_TemperatureCheckListClick');
            openRoute('MedicalRecord/OnlineMedicalConsultationHistory');
          }}
        />
      )}
    </TabPage>
  );
}
