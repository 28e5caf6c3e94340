import { attribution } from '@/platform/attribution';
import { settings } from '@/settings';

const keys = [
  // Sign-up
  '_SignUpClick',
  '_RegistrationStart',
  '_OTPScreenOpen',
  '_OTPSuccess',
  '_OTPResend',
  '_OTPOnCall',
  '_ProfileInputScreenOpen',
  '_ProfileInputSuccess',
  '_PolicyScreenOpen',
  '_PolicyAcceptSuccess',
  '_RegistrationSuccess',

  // Point purchase
  '_PointPurchaseButtonClick',
  '_PointPurchaseOpen',
  '_NoPointsPurchased',
  '_100PointsPurchased',
  '_210PointsPurchased',
  '_320PointsPurchased',
  '_530PointsPurchased',
  '_1070PointsPurchased',
  '_2200PointsPurchased',
  '_3350PointsPurchased',
  '_4600PointsPurchased',
  '_5900PointsPurchased',
  '_12000PointsPurchased',

  // Consultation checkout
  '_PointPurchaseSubmit',
  '_PointNeedtoPurchass',
  '_NormalConsultationSubmit',
  '_FavoriteDoctorConsultationSubmit',
  '_SpecialDoctorConsultationSubmit',
  '_PriorityLowSubmit',
  '_PriorityMediumSubmit',
  '_PriorityHighSubmit',

  // Medical history
  '_MedicalHistoryInputNotificationClick',
  '_MedicalHistoryInputChatbotOpen',
  '_MedicalHistoryInputChatbotSuccess',

  // Family and profile
  '_AddNewPatientUserClick',
  '_AddNewPatientChildClick',
  '_NewPatientCreated',
  '_PatientInfoUpdated',
  '_UserManagementButtonClick',
  '_SettingButtonClick',
  '_FrequentryQuestionButtonClick',
  '_ContactButtonClick',
  '_OpinionOfAppButtonClick',
  '_WithDrawButtonClick',
  '_WithdrawAccountOpen',
  '_WithdrawAccountSuccess',
  '_WithdrawAccountFailed',

  // Home and records
  '_TemperatureCheckHomeCardClick',
  '_HealthConditionCheckHomeCardClick',
  '_CorporateStressCheckClick',
  '_MiniStressCheckClick',
  '_DigitalVaccineHomeCardClick',
  '_HealthForecastHomeCardClick',
  '_CheckForHospitalHomeCardClick',
  '_TemperatureCheckListClick',
  '_StressCheckListClick',
  '_ConsultationHistoryListClick',
  '_DigitalVaccineListClick',
  '_MedicalConsultationIconClick',
  '_NotificationBellIconClick',

  '_EveryTimeDocotor',
] as const;

/** Spelled as the attribution service's reports know them. */
export type EventKey = (typeof keys)[number];

const nameOf = (key: EventKey) => key.slice(1);

function table(value: (key: EventKey) => string) {
  return Object.fromEntries(keys.map((key) => [key, value(key)])) as Record<EventKey, string>;
}

const names = table(nameOf);
const tokens = table((key) => settings.attribution.eventTokens[nameOf(key)] ?? '');

export const eventNameList = () => names;
export const eventTokenList = () => tokens;

/** Tells the attribution service of a step that a user took; without a patient during a sign-up. */
export function addAttributionEvent(token: string, name: string, patientId?: number | string | null) {
  if (settings.releaseChannel === 'development') console.debug(`${token}\n${name}\n${patientId}`);
  try {
    attribution.track({
      token,
      callbackId: name,
      parameters: patientId ? { PatientId: String(patientId) } : undefined,
    });
  } catch (error) {
    console.warn(error);
  }
}

export const recordEvent = (key: EventKey, patientId?: number | string | null) =>
  addAttributionEvent(tokens[key], names[key], patientId);
