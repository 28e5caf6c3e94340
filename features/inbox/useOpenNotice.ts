import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { changed } from '@/api/client/changes';
import { tavroRailsApi } from '@/api/rails';
import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import type { NotifyableType, UserNotification } from '@/api/rails/notifications';
import { ask } from '@/app/ask';
import { buildStressCheckList } from '@/app/consultation/stressCheckList';
import { useFollowUps } from '@/app/consultation/useFollowUps';
import type { WhileWanted } from '@/app/load';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { answerOf, notRefused, resultOf } from '@/app/reply';
import { organizationOf } from '@/app/session/organizationOf';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { useLatestLoad } from '@/app/useLatestLoad';
import { useSharedTablet } from '@/app/useSharedTablet';
import { showAlert } from '@/platform/alert';
import { settings } from '@/settings';
import type { useMemberPassword } from '@/ui/members/useMemberPassword';
import type { InboxTexts } from './texts';
import type { useInbox } from './useInbox';

/** Goes to the server with the answer to the offer of an interview, in Japanese whatever the display language. */
const interviewQuestion =
  'ストレスチェックの結果、「高ストレス」となった方に対して、ご案内をさせて頂いております。産業医による面談を希望されますか？';

/** Not read at the tap: an offer waits for its answer, and on a shared tablet the others for their member's password. */
const readLater: readonly NotifyableType[] = ['StressCheck', 'Consultation', 'ConsultationActivity'];

/** What is answered to the offer of an interview */
interface OfferAnswer {
  notice: UserNotification;
  isWanted: boolean;
}

type Step = (notice: UserNotification, whileWanted: WhileWanted) => unknown;

/**
 * Gives the function that a tap on a notice calls, which marks the notice read and leads to what it is about, and whether
 * an answer to the offer of an interview is being sent.
 */
export function useOpenNotice(
  route: ScreenProps<'Message/Inbox'>['route'],
  texts: InboxTexts,
  { markRead, latestOf }: Pick<ReturnType<typeof useInbox>, 'markRead' | 'latestOf'>,
  password: Pick<ReturnType<typeof useMemberPassword>, 'ask'>,
) {
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const isSharedTablet = useSharedTablet();
  const { openAfterCheckQuestions } = useFollowUps();
  const navigation = useNavigation();
  const startLatest = useLatestLoad();
  // Not the inbox's own: an answer that is given while a notice still goes to the trash would be dropped.
  const [isAnswering, runAnswer] = useBusy();
  /** On a shared tablet an answer waits here for whoever gives it. */
  const unsigned = useRef<OfferAnswer>(undefined);

  const read = ({ id, is_read }: UserNotification) => {
    if (is_read) return;
    markRead(id);
    tavroRailsApi.notifications
      .messageMarkAsReadMessage(token, { notification_id: [String(id)] })
      .catch((error) => console.warn(String(error)));
  };

  const openStressCheck =
    (diseaseName: string, diseaseType: 'StressCheck' | 'MiniStressCheck'): Step =>
    async (_notice, whileWanted) => {
      const lists = resultOf(await whileWanted(tavroRailsApi.diseaseList.getDiseaseList(token)));
      openRoute('Consultation', {
        diseaseType,
        parentDiseaseId: 0,
        disease_pic: settings.stressCheckPicture,
        diseaseName,
        diseaseList: buildStressCheckList(lists),
      });
    };

  const consultationOf = async ({ notifyable_id }: UserNotification, whileWanted: WhileWanted) =>
    resultOf(await whileWanted(tavroRailsApi.consultation.singleConsultation(notifyable_id, token)));
  /** Whether a password comes first. Where a notice is tapped before the account is loaded, the server is asked. */
  const isGuarded = async (whileWanted: WhileWanted) =>
    isSharedTablet ??
    organizationOf(resultOf(await whileWanted(tavroRailsApi.users.checkUserStatus(token))))
      ?.company_ipad_user;
  const askPassword = ({ patient }: ConsultationDetail, open: () => void) =>
    password.ask(patients.find(({ id }) => id === patient.id) ?? patient, open);

  const openAnswer: Step = async (notice, whileWanted) => {
    const open = () => {
      read(notice);
      openRoute('MedicalRecord/ConsultationRecord', { id: notice.notifyable_id });
    };
    // Only the question for the password needs the consultation, for the member's name.
    if (!(await isGuarded(whileWanted))) return open();
    askPassword(await consultationOf(notice, whileWanted), open);
  };

  const openActivity: Step = async (notice, whileWanted) => {
    const isLocked = await isGuarded(whileWanted);
    if (!isLocked) read(notice);
    const record = await consultationOf(notice, whileWanted);
    const open = () => {
      if (isLocked) read(notice);
      if (record.doctor_response?.activity_present === true) return openAfterCheckQuestions(record);
      openRoute('MedicalRecord/AnswerList', { activityResponse: record.consultation_activity });
    };
    if (isLocked) askPassword(record, open);
    else open();
  };

  const answerOffer = ({ notice, isWanted }: OfferAnswer, memberId?: number) =>
    runAnswer(async () => {
      if (memberId) {
        // A notice doesn't tell whom it is for; the stress checks that somebody has taken do.
        const checks = answerOf(await tavroRailsApi.stressCheck.getStressChecks(token, memberId, 1)).result;
        if (!checks?.data?.some(({ id }) => id === notice.notifyable_id))
          return showAlert(texts.forSomebodyElse);
      }
      notRefused(
        await tavroRailsApi.UserAnswer.postUserAnswer(token, {
          question_text: interviewQuestion,
          answer_text: isWanted,
          stress_check_id: notice.notifyable_id,
        }),
      );
      read(notice);
      if (isWanted) showAlert(texts.txtInterviewCompleted);
    });

  const answerAs = useEffectEvent((memberId: number) => {
    if (unsigned.current) void answerOffer(unsigned.current, memberId);
  });
  const { answeringId } = route.params ?? {};
  useEffect(() => {
    if (!answeringId) return;
    navigation.setParams({ answeringId: undefined });
    answerAs(answeringId);
  }, [answeringId, navigation]);

  const offerInterview: Step = async (notice, whileWanted) => {
    const title = texts.txtInformationAboutInterview;
    // The offer may have been answered on another phone.
    if (notice.is_read || (await whileWanted(latestOf(notice))).is_read)
      return showAlert(title, texts.txtAlreadyAnswered, [{ text: texts.txtClose }]);
    const isLocked = await isGuarded(whileWanted);
    const isWanted = await ask(title, texts.txtGuideToHighStress, [
      { text: texts.txtAgree, value: true },
      { text: texts.txtNoThankYou, value: false },
    ]);
    if (isWanted === undefined) return;
    if (!isLocked) return answerOffer({ notice, isWanted });
    // Nobody answers in a colleague's name, not even an offer that was left open.
    unsigned.current = { notice, isWanted };
    const answer = isWanted ? texts.txtAgree : texts.txtNoThankYou;
    openRoute('PatientSelectModal', {
      title: answer,
      description: texts.whoAnswers,
      backTo: route.key,
      paramKey: 'answeringId',
    });
  };

  const document: Step = (notificationDetail) =>
    openRoute('Message/TemperatureDocument', { notificationDetail });
  const coupon: Step = (notificationDetail) =>
    openRoute('Message/CouponNotificationDetail', { notificationDetail });

  const steps: Record<NotifyableType, Step> = {
    PrivateDoctorNotification: document,
    SuperCityNotification: document,
    TemperatureDocument: document,
    CustomNotification: (notificationDetail) => openRoute('Message/MessageDetail', { notificationDetail }),
    MentalCheckNotification: (notificationDetail) =>
      openRoute('Message/MentalCheckNotify', { notificationDetail }),
    SpecialTerm: (notificationDetail) => openRoute('Message/SpecialTermNotify', { notificationDetail }),
    Coupon: coupon,
    Coupon_Used: coupon,
    Consultation: openAnswer,
    ConsultationActivity: openActivity,
    AttendBodyTemperatureBot: () => openRoute('Consultation', { diseaseType: 'StudentCheck' }),
    AttendStressCheck: openStressCheck('ストレスチェック', 'StressCheck'),
    MiniStressCheck: openStressCheck('ミニストレスチェック', 'MiniStressCheck'),
    StressCheck: offerInterview,
    CompaniesUser: () => {
      // The company has accepted or ended the membership, which the app doesn't know yet.
      void changed('membership');
      openRoute('Profile/Status');
    },
    UserReferral: () => openRoute('Profile/PointHistory'),
    VaccinationReservation: () => openRoute('Consultation', { diseaseType: 'VaccineRecord' }),
    QuestionnaireRequestNotification: () => openRoute('MedicalRecord/QuestionnaireRecord'),
  };

  /** The newest tap counts, and only while the inbox is still in sight. */
  const openNotice = (notice: UserNotification) =>
    startLatest(async (whileWanted) => {
      if (!readLater.includes(notice.notifyable_type)) read(notice);
      const whileInSight: WhileWanted = async (call) => {
        const reply = await whileWanted(call);
        return navigation.isFocused() ? reply : new Promise(() => {});
      };
      try {
        await steps[notice.notifyable_type]?.(notice, whileInSight);
      } catch (error) {
        showRequestError(error);
      }
    });
  return [openNotice, isAnswering] as const;
}
