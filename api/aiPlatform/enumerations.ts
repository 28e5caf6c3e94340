/** The fixed values of single fields, as the AI platform spells them. A reply may still bring others. */

/** Members are named after their values, with a capital first letter. */
const members = <Value extends string>(...values: Value[]) =>
  Object.fromEntries(values.map((value) => [value.charAt(0).toUpperCase() + value.slice(1), value])) as {
    readonly [V in Value as Capitalize<V>]: V;
  };

export const AiTavroDoctorPointHistoryResponseBodyPointTypeEnum = members(
  'Consultation',
  'Withdrawal',
  'Referral',
);
export const AiTavroPointHistoryResponseBodyPointTypeEnum = members('Paid', 'Free', 'Spend');

const messageTypes = members(
  'ConsultationActivity',
  'BodyTemperatureCheck',
  'StressCheck',
  'MiniStressCheck',
  'Organization',
  'Normal',
);
export const AiTavroMessageResponseBodyMessageTypeEnum = messageTypes;
export const MessageGetMessageResponseBodyMessageTypeEnum = messageTypes;

const accountTypes = members('savings', 'checking');
export const AiTavroOrganizationBankAccountResponseBodyAccountTypeEnum = accountTypes;
export const DoctorGetDoctorBankAccountResponseBodyAccountTypeEnum = accountTypes;
export const DoctorPutDoctorBankAccountRequestBodyAccountTypeEnum = accountTypes;
export const DoctorPutDoctorBankAccountResponseBodyAccountTypeEnum = accountTypes;

const organizationTypes = members('School', 'Company', 'Local');
export const AiTavroOrganizationResponseBodyPatientOrganizationTypeEnum = organizationTypes;
export const OrganizationGetOrganizationResponseBodyOrganizationTypeEnum = organizationTypes;
export const RegistrationGetOrganizationResponseBodyPatientOrganizationTypeEnum = organizationTypes;
export const RegistrationGetOrganizationFamilyResponseBodyPatientOrganizationTypeEnum = organizationTypes;

const verifiedStatuses = members('suspend', 'accepted', 'denied');
export const AiTavroPatientResponseBodyOrganizationVerifiedStatusEnum = verifiedStatuses;
export const OrganizationPostPatientResponseBodyOrganizationVerifiedStatusEnum = verifiedStatuses;
export const OrganizationPutPatientResponseBodyOrganizationVerifiedStatusEnum = verifiedStatuses;
export const OrganizationPutPatientPasswordResponseBodyOrganizationVerifiedStatusEnum = verifiedStatuses;
export const PatientGetPatientResponseBodyOrganizationVerifiedStatusEnum = verifiedStatuses;
export const PatientPutPatientResponseBodyOrganizationVerifiedStatusEnum = verifiedStatuses;
export const PatientPostFamilyPatientResponseBodyOrganizationVerifiedStatusEnum = verifiedStatuses;
export const PatientPutFamilyPatientResponseBodyOrganizationVerifiedStatusEnum = verifiedStatuses;
export const PatientDeleteFamilyPatientResponseBodyOrganizationVerifiedStatusEnum = verifiedStatuses;

const stressLevels = members('A', 'B', 'C', 'D', 'E');
export const AiTavroStressCheckGroupResponseBodyLevelEnum = stressLevels;
export const AiTavroStressCheckResponseBodyLevelEnum = stressLevels;
export const StressCheckGetResponseBodyLevelEnum = stressLevels;
export const StressCheckPostResponseBodyLevelEnum = stressLevels;
export const StressCheckDeleteResponseBodyLevelEnum = stressLevels;

const stressCheckTypes = members('MiniStressCheck', 'StressCheck');
export const AiTavroStressCheckResponseBodyStressCheckTypeEnum = stressCheckTypes;
export const StressCheckGetResponseBodyStressCheckTypeEnum = stressCheckTypes;
export const StressCheckPostRequestBodyStressCheckTypeEnum = stressCheckTypes;
export const StressCheckPostResponseBodyStressCheckTypeEnum = stressCheckTypes;
export const StressCheckDeleteResponseBodyStressCheckTypeEnum = stressCheckTypes;

export const OtpSendOtpRequestBodyVerificationTypeEnum = members('tel', 'sms');
export const ImageMediaTypeRequestBodyMediaTypeEnum = { Png: 'image/png', Jpeg: 'image/jpeg' } as const;
export const DeviceTokenPostDeviceTokenRequestBodyPlatformEnum = {
  Android: 'Android',
  Ios: 'Iphone',
} as const;
