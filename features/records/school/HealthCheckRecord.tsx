import { useIsFocused } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { knownLanguage } from '@/i18n/language';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { MemberRecordsPage } from '@/ui/members/MemberRecordsPage';
import { RecentRecords } from '../RecentRecords';
import { sharedTexts } from '../texts';
import { useShownMember } from '../useShownMember';
import { HealthCheckListItem } from './HealthCheckListItem';
import { contactTexts } from './texts';

const SHOWN = 4;

/** What a member has told their school or company of late. */
export function HealthCheckRecord({ route }: ScreenProps<'MedicalRecord/HealthCheckRecord'>) {
  const texts = useScreenTexts(contactTexts);
  const shared = useScreenTexts(sharedTexts);
  const { token } = useAuth().state;
  const patient = useShownMember(route.params?.patientId);
  const isShowFuri = patient?.company_detail?.is_ruby_health_check === true;
  const wanted = useIsFocused() && token && patient ? { token, patientId: patient.id } : undefined;
  const { value: held, ...loading } = useLoaded(wanted, ['check'], async ({ token, patientId }) => {
    const language = knownLanguage() || 'jp';
    const { schoolHealthCheck } = tavroRailsApi;
    const reply = await schoolHealthCheck.getHealthCheckRecord(token, 1, patientId, language);
    return { patientId, entries: accepted(reply, 200).answer ?? [] };
  });

  return (
    <MemberRecordsPage
      title={texts.title}
      isShowFuri={isShowFuri}
      modal={{
        title: shared.chooseMember,
        description: shared.whoseTemperatures,
        diseaseType: 'StudentCheck',
      }}
      patient={patient}
    >
      <RecentRecords
        title={texts.history}
        empty={texts.empty}
        loading={loading}
        isShowFuri={isShowFuri}
        onShowAll={() =>
          patient &&
          openRoute('MedicalRecord/HealthCheckSeeMoreRecord', { patientId: patient.id, isShowFuri })
        }
      >
        {held?.entries.slice(0, SHOWN).map((entry) => (
          <HealthCheckListItem
            key={entry.id}
            healthCheck={entry}
            patientId={held.patientId}
            isShowFuri={isShowFuri}
          />
        ))}
      </RecentRecords>
    </MemberRecordsPage>
  );
}
