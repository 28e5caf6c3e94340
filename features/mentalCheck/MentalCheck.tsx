import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { MentalCheckRequest } from '@/api/rails/mentalCheck';
import { openRoute } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ChatBubble } from '@/ui/answers/ChatBubble';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { Divider } from '@/ui/Divider';
import { FuriText } from '@/ui/FuriText';
import { GridCell } from '@/ui/GridCell';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { NoteIcon } from '@/ui/icons/NoteIcon';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { Touchable } from '@/ui/Touchable';
import { Guidance } from './Guidance';
import { MentalCheckRequestRow } from './MentalCheckRequestRow';
import { PatientTitle } from './PatientTitle';
import { listTexts } from './texts';

/** What the chosen member is asked about their mind. */
export function MentalCheck() {
  const texts = useScreenTexts(listTexts, 'en');
  const { token } = useAuth().state;
  const { patient } = useConsultation().state;
  const { patients } = usePatients().state;
  const isShowFuri = patients.some((one) => one.company_detail?.is_ruby_mental_health_observation);

  const { latest: mentalChecks, ...loading } = useLoaded(
    token && patient ? { token, patientId: patient.id } : undefined,
    ['check'],
    async ({ token, patientId }) =>
      listOf(await tavroRailsApi.mentalCheck.getMentalCheckList(token, patientId)),
  );

  const open = (mentalCheck: MentalCheckRequest) => {
    const { end_time, mental_request_title: title } = mentalCheck;
    if (end_time && dayjs(end_time).isBefore(dayjs()))
      openRoute('Consultation/MentalExpiration', { title, isShowFuri });
    else openRoute('Consultation/MentalCheckChatbot', { mentalCheck, isShowFuri });
  };

  return (
    <Screen
      background="gray6"
      header={
        <ConsultationHeader back statusBarColor="gray9" backgroundColor="gray9">
          <PatientTitle />
        </ConsultationHeader>
      }
    >
      <ScrollContainer>
        {!mentalChecks ? (
          <Loading {...loading} />
        ) : (
          <GridCell>
            <Guidance color={mentalChecks.length ? 'red' : 'gray2'} isShowFuri={isShowFuri}>
              {mentalChecks.length ? texts.guidance1 : texts.guidance2}
            </Guidance>
            {mentalChecks.length > 0 && (
              <ChatBubble color="white" chatPosition="center">
                {mentalChecks.map((mentalCheck, place) => (
                  <View key={mentalCheck.mental_check_request_id}>
                    {place > 0 && <Divider />}
                    <MentalCheckRequestRow
                      mentalCheck={mentalCheck}
                      onClickItem={open}
                      isShowFuri={isShowFuri}
                    />
                  </View>
                ))}
              </ChatBubble>
            )}
            <Touchable
              accessibilityLabel={texts.goToHistory}
              onPress={() => openRoute('MedicalRecord/MentalCheckRecord', { isShowFuri })}
              style={styles.history}
            >
              <NoteIcon color="gradient" size={24} />
              <View style={styles.historyText}>
                <FuriText text={texts.goToHistory} weight="bold" showFuri={isShowFuri} />
              </View>
              <ChevronRightIcon color="gray3" size={24} />
            </Touchable>
          </GridCell>
        )}
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  history: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 28,
    backgroundColor: '#fff',
  },
  historyText: { flex: 1 },
});
