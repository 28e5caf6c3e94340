import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PatientModel } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import { useClock } from '@/app/useReturn';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { membersFor } from './availability';
import { RequestFlow } from './RequestFlow';
import { RequestRowButton } from './RequestRowButton';
import { requestTexts } from './texts';

/** The ways to a talk with the school's staff that these members are offered; nothing for those who have none. */
export function ConsultationRequests({ patients }: { patients: readonly PatientModel[] }) {
  const texts = useScreenTexts(requestTexts, 'lookup');
  const [request, setRequest] = useState<{
    number: number;
    isToTeachers: boolean;
    /** Who could ask when it began: the hours may end meanwhile. */
    patients: readonly PatientModel[];
  }>();
  // The school's hours begin and end by the minute.
  useClock(() => new Date().getMinutes());
  const teacher = membersFor('teacher_exchange', patients);
  const counsellor = membersFor('teacher_consult', patients);
  const doctor = membersFor('doctor_consult', patients);
  const isShowFuri = patients.some(({ company_detail }) => company_detail?.is_ruby_consultation_request);

  const start = (isToTeachers: boolean, patients: readonly PatientModel[]) =>
    setRequest((last) => ({ number: (last?.number ?? 0) + 1, isToTeachers, patients }));
  const buttons = [
    {
      ...teacher,
      title: texts.requestConsultToTeacher,
      color: 'pink1' as const,
      onPress: () => start(true, teacher.open),
    },
    {
      ...counsellor,
      title: texts.requestConsultToCounselor,
      color: 'green2' as const,
      onPress: () => start(false, counsellor.open),
    },
    {
      ...doctor,
      title: texts.requestConsultToDoctor,
      color: 'blue' as const,
      onPress: () => openRoute('Consultation', {}),
    },
  ].filter(({ isOffered }) => isOffered);
  if (!buttons.length) return null;

  return (
    <View style={styles.block}>
      {buttons.map(({ title, color, open, onPress }) => (
        <RequestRowButton
          key={title}
          title={title}
          color={color}
          disable={!open.length}
          disableTitle={texts.disableTitle}
          isShowFuri={isShowFuri}
          onPress={onPress}
        />
      ))}
      {request && (
        <RequestFlow
          // Each request starts with nothing chosen.
          key={request.number}
          isToTeachers={request.isToTeachers}
          patients={request.patients}
          texts={texts}
          showFuri={isShowFuri}
        />
      )}
    </View>
  );
}

/** For the member whose result is shown */
export const ConsultationRequestButtons = ({ patient }: { patient: PatientModel }) => (
  <ConsultationRequests patients={[patient]} />
);

const styles = StyleSheet.create({ block: { gap: 12 } });
