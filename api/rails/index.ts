import { settings } from '@/settings';
import { appconf, ReleaseChannel } from '../client/appconf';
import { CheckPCRApiFactory } from './checkPCR';
import * as consultations from './consultations';
import { CouponListApiFactory } from './coupons';
import * as dailyChecks from './dailyChecks';
import { DeviseTokenApiFactory } from './deviceTokens';
import * as diseases from './diseases';
import { DoctorsApiFactory } from './doctors';
import { FamilyDoctorApiFactory } from './familyDoctors';
import { JapaneseApiFactory } from './furigana';
import { HealthForcastApiFactory } from './healthForecast';
import { DrugstoreApiFactory, HospitalApiFactory, KakaritsukeByouinApiFactory } from './hospitals';
import { HouseCallApiFactory } from './houseCalls';
import * as lists from './lists';
import { MentalCheckApiFactory } from './mentalCheck';
import * as notifications from './notifications';
import { OnlineMedicalApiFactory } from './onlineMedical';
import * as organisations from './organisations';
import { PatientApiFactory } from './patients';
import { PointPurchaseApiFactory, UserReferralsApiFactory } from './points';
import { HealthPassportApiFactory, QuestionnaireApiFactory } from './questionnaire';
import { SchoolHealthCheckApiFactory } from './schoolHealthCheck';
import * as signIn from './signIn';
import { SuperCityApiFactory } from './superCity';
import * as support from './support';
import { UsersApiFactory } from './users';
import { VaccinationApiFactory, VaccineApiFactory } from './vaccine';

const { servers, payment } = settings;
const live = appconf.release_channel === ReleaseChannel.PRODUCTION;
const staging = appconf.release_channel === ReleaseChannel.STAGING;

// A path joins to these as text, so their closing slashes, and the lack of one, belong to the addresses.
const main = `${live ? servers.api.production : staging ? servers.api.staging : servers.api.development}/v9/`;
const sso = `${live ? servers.api.production : servers.api.development}/sso/v1/`;
const familyDoctor = live ? servers.familyDoctor.production : `${servers.familyDoctor.staging}/`;
const onlineMedical = `${live ? servers.onlineMedical.production : servers.onlineMedical.development}/v1/tavro_patient`;
const healthCheck = `${live ? servers.api.production : servers.healthCheck.staging}/v10/`;

/** Pictures whose address begins with "/" are on this host, in every release channel. */
export const endpointURL = servers.api.production;

export const paymentPublishableKey = live ? payment.livePublishableKey : payment.testPublishableKey;

/** The client groups, each bound to its server when the app loads. */
export const tavroRailsApi = {
  // The account
  users: UsersApiFactory({}, main),
  patient: PatientApiFactory({}, main),
  tempUserRegistrations: signIn.TempUserRegistrationsApiFactory({}, main),
  verifyCode: signIn.VerifyCodeApiFactory({}, main),
  verifyPasswordToken: signIn.VerifyPasswordTokenApiFactory({}, main),
  voiceCall: signIn.VoiceCallApiFactory({}, main),
  loginSSO: signIn.LoginSSOFactory({}, main),
  loginCityOS: signIn.LoginSSOFactory({}, sso),
  loginNonSSO: signIn.LoginNonSSOFactory({}, main),
  getUserIdFromToken: signIn.GetUserIdApiFactory({}, main),
  deviseToknes: DeviseTokenApiFactory({}, main),
  company: organisations.CompanyApiFactory({}, main),
  companiesUsers: organisations.CompaniesUsersApiFactory({}, main),
  cancelConnection: organisations.CancelConnectionApiFactory({}, main),
  pointPurchase: PointPurchaseApiFactory({}, main),
  userReferrals: UserReferralsApiFactory({}, main),

  // Notices, support and lists
  notifications: notifications.NotificationApiFactory({}, main),
  notificationCount: notifications.NotificationCountApiFactory({}, main),
  userNotifications: notifications.UserNotificationsApiFactory({}, main),
  UserAnswer: notifications.UserAnswerApiFactory({}, main),
  patientFaqs: support.PatientFaqsApiFactory({}, main),
  patientFeedbackQuestion: support.PatientFeedbackQuestionApiFactory({}, main),
  appFeedbackAnswers: support.AppFeedbackAnswersApiFactory({}, main),
  contactInquiries: support.ContactInquiriesApiFactory({}, main),
  relationShips: lists.RelationShipApiFactory({}, main),
  ageTypes: lists.AgeTypesApiFactory({}, main),
  reasons: lists.ReasonsApiFactory({}, main),
  specialty: lists.SpecialtyApiFactory({}, main),
  allergies: lists.AllergiesApiFactory({}, main),
  patientMedicines: lists.PatientMedicinesApiFactory({}, main),
  medicines: lists.MedicinesApiFactory({}, main),
  illnesses: lists.IllnessesApiFactory({}, main),
  androidVersions: lists.AndroidVersionsApiFactory({}, main),
  japaneseConvert: JapaneseApiFactory({}, settings.furigana.url),

  // Medical care
  consultation: consultations.ConsultationsApiFactory({}, main),
  consultationActivity: consultations.ConsultationActivityApiFactory({}, main),
  consultationCharges: consultations.ConsultationChargesApiFactory({}, main),
  pendingConsultations: consultations.PendingConsultationsApiFactory({}, main),
  pendingConsultationStatus: consultations.PendingConsultationStatusApiFactory({}, main),
  sharedConsultations: consultations.SharedConsultationsApiFactory({}, main),
  doctorConsultationFeedbackQuestion: consultations.DocotrConsultationFeedbackQuestionApiFactory({}, main),
  patientResponses: consultations.PatientResponsesApiFactory({}, main),
  diseaseList: diseases.DiseaseListApiFactory({}, main),
  diseases: diseases.DiseasesApiFactory({}, main),
  diseaseMetrics: diseases.DiseaseMetricsApiFactory({}, main),
  couponList: CouponListApiFactory({}, main),
  doctor: DoctorsApiFactory({}, main),
  hospital: HospitalApiFactory({}, main),
  drugstore: DrugstoreApiFactory({}, main),
  kakaritsukeByouins: KakaritsukeByouinApiFactory({}, main),
  houseCall: HouseCallApiFactory({}, main),
  familyDoctor: FamilyDoctorApiFactory({}, familyDoctor),
  onlineMedical: OnlineMedicalApiFactory({}, onlineMedical),
  onlineMedicalIntention: OnlineMedicalApiFactory({}, main),

  // Health programmes
  groups: dailyChecks.GroupApiFactory({}, main),
  temperatures: dailyChecks.TemperaturesApiFactory({}, main),
  healthConditionCheck: dailyChecks.HealthConditionCheckApiFactory({}, main),
  stressCheck: dailyChecks.StressCheckApiFactory({}, main),
  healthForecast: HealthForcastApiFactory({}, main),
  vaccine: VaccineApiFactory({}, main),
  vaccinationData: VaccinationApiFactory({}, main),
  healthPassportData: HealthPassportApiFactory({}, main),
  checkPCR: CheckPCRApiFactory({}, main),
  questionnaire: QuestionnaireApiFactory({}, main),
  mentalCheck: MentalCheckApiFactory({}, main),
  schoolHealthCheck: SchoolHealthCheckApiFactory({}, healthCheck),
  superCity: SuperCityApiFactory({}, main),
};
