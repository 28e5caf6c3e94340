/**
 * Every operation of the AI platform: method, path, and the arguments in their order, "!" marking the required ones
 * and "[]" lists. `authorization` is the token header and "...RequestBody" the JSON body; any other argument takes its
 * place in the path or, where the path has none, goes into the query under its own name.
 */
export const operations = {
  AuthPatient: {
    authPatientDeleteAuth: 'DELETE /v8/patient/auth authorization!',
    authPatientGetAuth: 'GET /v8/patient/auth authorization!',
    authPatientGetStatus: 'GET /v8/patient/auth/status auth_id mobile_number',
    authPatientGetToken: 'POST /v8/patient/auth/token getTokenRequestBody!',
    authPatientPutEmail: 'PUT /v8/patient/auth/email putEmailRequestBody! authorization',
    authPatientPutMobileNumber:
      'PUT /v8/patient/auth/mobile_number putMobileNumberRequestBody! authorization',
    authPatientPutPassword: 'PUT /v8/patient/auth/password putPasswordRequestBody!',
  },
  AuthDoctor: {
    authDoctorDeleteAuth: 'DELETE /v8/doctor/auth authorization!',
    authDoctorGetAuth: 'GET /v8/doctor/auth authorization!',
    authDoctorGetToken: 'POST /v8/doctor/auth/token getTokenRequestBody!',
    authDoctorPutEmail: 'PUT /v8/doctor/auth/email putEmailRequestBody! authorization',
    authDoctorPutMobileNumber: 'PUT /v8/doctor/auth/mobile_number putMobileNumberRequestBody! authorization',
    authDoctorPutPassword: 'PUT /v8/doctor/auth/password putPasswordRequestBody!',
  },
  Otp: {
    otpSendOtp: 'POST /v8/otp sendOtpRequestBody!',
    otpVerifyOtp: 'PUT /v8/otp verifyOtpRequestBody!',
  },
  Registration: {
    registrationGetOrganization: 'GET /v8/registration/organization/{registration_id} registrationId!',
    registrationGetOrganizationFamily:
      'GET /v8/registration/organization_family/{registration_id} registrationId!',
    registrationListOrganizationDepartments:
      'GET /v8/registration/organizations/{organization_id}/departments organizationId!',
    registrationRegisterDoctor: 'POST /v8/registration/doctor registerDoctorRequestBody!',
    registrationRegisterNormalPatient:
      'POST /v8/registration/patient/normal registerNormalPatientRequestBody!',
    registrationRegisterOrganizationPatient:
      'POST /v8/registration/patient/organization registerOrganizationPatientRequestBody!',
  },
  DeviceToken: {
    deviceTokenDeleteDeviceToken: 'DELETE /v8/device_tokens authorization! deleteDeviceTokenRequestBody!',
    deviceTokenPostDeviceToken: 'POST /v8/device_tokens authorization! postDeviceTokenRequestBody!',
  },
  Consultation: {
    consultationCancelConsultation:
      'DELETE /v8/consultations/{consultation_id} consultationId! authorization',
    consultationGetActivity: 'GET /v8/consultations/{consultation_id}/activity consultationId! authorization',
    consultationGetConsultation: 'GET /v8/consultations/{consultation_id} consultationId! authorization',
    consultationGetDoctorResponse:
      'GET /v8/consultations/{consultation_id}/doctor_response consultationId! authorization',
    consultationListConsultations:
      'GET /v8/consultations patient_id responded gender age_gte age_lte q authorization',
    consultationListMedicalInstructions: 'GET /v8/medical_instructions diseaseId! authorization',
    consultationLockConsultation:
      'PUT /v8/consultations/{consultation_id}/lock consultationId! lockConsultationRequestBody! authorization',
    consultationMarkAsReadConsultation:
      'PUT /v8/consultations/{consultation_id}/doctor_response/read consultationId! authorization',
    consultationPostActivity:
      'POST /v8/consultations/{consultation_id}/activity consultationId! postActivityRequestBody! authorization',
    consultationPostConsultation: 'POST /v8/consultations postConsultationRequestBody! authorization',
    consultationPostDoctorFeedback:
      'POST /v8/consultations/{consultation_id}/feedbacks consultationId! postDoctorFeedbackRequestBody! authorization',
    consultationPostDoctorResponse:
      'POST /v8/consultations/{consultation_id}/doctor_responses consultationId! postDoctorResponseRequestBody! authorization',
  },
  Question: {
    questionGetDisease: 'GET /v8/diseases/{disease_id} diseaseId! age_segment_id gender_segment_id',
    questionListDiseaseLabelSet: 'GET /v8/disease_label_sets age_segment_id gender_segment_id',
    questionListPatientSegments: 'GET /v8/patient_segments',
    questionListSubDiseases: 'GET /v8/sub_diseases keyword age_segment_id gender_segment_id disease_type',
  },
  Diagnosis: {
    diagnosisList: 'GET /v8/diagnoses q disease_id',
  },
  CancelFeedback: {
    cancelFeedbackListReasons: 'GET /v8/cancel_feedback_reasons userType!',
    cancelFeedbackPostFeedback: 'POST /v8/cancel_feedbacks authorization! postFeedbackRequestBody!',
  },
  Doctor: {
    doctorGetDoctor: 'GET /v8/doctors/{doctor_id} doctorId! authorization',
    doctorGetDoctorBankAccount: 'GET /v8/doctors/{doctor_id}/bank_account doctorId! authorization',
    doctorGetDoctorPoints: 'GET /v8/doctors/{doctor_id}/points doctorId! authorization!',
    doctorGetDoctorProfile: 'GET /v8/doctors/{doctor_id}/profile doctorId! authorization',
    doctorGetPointHistories: 'GET /v8/doctors/{doctor_id}/point_histories doctorId! authorization!',
    doctorListDoctorFeedbacks: 'GET /v8/doctors/{doctor_id}/feedbacks doctorId! authorization',
    doctorListDoctors:
      'GET /v8/doctors sort! limit page gender favorite specialty_ids[] age_buckets[] keyword authorization',
    doctorPutDoctor: 'PUT /v8/doctors/{doctor_id} doctorId! putDoctorRequestBody! authorization',
    doctorPutDoctorBankAccount:
      'PUT /v8/doctors/{doctor_id}/bank_account doctorId! putDoctorBankAccountRequestBody! authorization',
    doctorPutDoctorProfile:
      'PUT /v8/doctors/{doctor_id}/profile doctorId! putDoctorProfileRequestBody! authorization',
    doctorPutFavorite: 'PUT /v8/doctors/{doctor_id}/favorite doctorId! putFavoriteRequestBody! authorization',
  },
  Bank: {
    bankList: 'GET /v8/banks q',
    bankListBranches: 'GET /v8/banks/{bank_id}/branches bankId! q',
  },
  Hospital: {
    hospitalDetail: 'GET /v8/hospitals/{hospital_id} hospitalId!',
    hospitalList: 'GET /v8/hospitals latitude! longitude! radius weekdays[] specialty_ids[] keyword',
  },
  Drugstore: {
    drugstoreGetDrugstore: 'GET /v8/drugstores/{drugstore_id} drugstoreId!',
    drugstoreListDrugstores: 'GET /v8/drugstores latitude! longitude! radius! weekdays[] drugstore_types[]',
  },
  Specialty: {
    specialtyList: 'GET /v8/specialties',
  },
  Profession: {
    professionList: 'GET /v8/professions',
  },
  Price: {
    priceGetPrice: 'GET /v8/price',
  },
  Organization: {
    organizationGetOrganization: 'GET /v8/organizations/{organization_id} organizationId! authorization',
    organizationListDepartments:
      'GET /v8/organizations/{organization_id}/departments organizationId! authorization',
    organizationPostDepartment:
      'POST /v8/organizations/{organization_id}/departments organizationId! postDepartmentRequestBody! authorization',
    organizationPutDepartment:
      'PUT /v8/organizations/{organization_id}/departments/{department_id} organizationId! departmentId! putDepartmentRequestBody! authorization',
    organizationDeleteDepartment:
      'DELETE /v8/organizations/{organization_id}/departments/{department_id} organizationId! departmentId! authorization',
    organizationListPatients:
      'GET /v8/organizations/{organization_id}/patients organizationId! page limit department_id name gender verified_status authorization',
    organizationPostPatient:
      'POST /v8/organizations/{organization_id}/patients organizationId! postPatientRequestBody! authorization',
    organizationPutPatient:
      'PUT /v8/organizations/{organization_id}/patients/{patient_id} organizationId! patientId! putPatientRequestBody! authorization',
    organizationDeletePatient:
      'DELETE /v8/organizations/{organization_id}/patients/{patient_id} organizationId! patientId! authorization',
    organizationGetAuthPatient:
      'GET /v8/organizations/{organization_id}/patients/{patient_id}/auth organizationId! patientId! authorization',
    organizationPutPatientPassword:
      'PUT /v8/organizations/{organization_id}/patients/{patient_id}/auth/password organizationId! patientId! authorization',
    organizationPutApplication:
      'PUT /v8/organizations/{organization_id}/patients/{patient_id}/verify organizationId! patientId! putApplicationRequestBody! authorization',
    organizationListBodyTemperature:
      'GET /v8/organizations/{organization_id}/body_temperatures organizationId! patient_id created_at_gte created_at_lt authorization',
    organizationPostBodyTemperature:
      'POST /v8/organizations/{organization_id}/patients/{patient_id}/body_temperatures organizationId! patientId! postBodyTemperatureRequestBody! authorization',
    organizationListStressCheck:
      'GET /v8/organizations/{organization_id}/stress_checks organizationId! patient_id created_at_gte created_at_lt authorization',
    organizationListNotificationBodyTemperature:
      'GET /v8/organizations/{organization_id}/notifications/body_temperature organizationId! authorization',
    organizationPutNotificationsBodyTemperature:
      'PUT /v8/organizations/{organization_id}/notifications/body_temperature organizationId! putNotificationsBodyTemperatureRequestBody! authorization',
    organizationListNotificationStressCheck:
      'GET /v8/organizations/{organization_id}/notifications/stress_check organizationId! authorization',
    organizationPutNotificationsStressCheck:
      'PUT /v8/organizations/{organization_id}/notifications/stress_check organizationId! putNotificationsStressCheckRequestBody! authorization',
    organizationGetCustomFields:
      'GET /v8/organizations/{organization_id}/custom_fields organizationId! authorization',
    organizationPutCustomFields:
      'PUT /v8/organizations/{organization_id}/custom_fields organizationId! putCustomFieldsRequestBody! authorization',
  },
  Patient: {
    patientGetPatient: 'GET /v8/patients/{patient_id} patientId! authorization',
    patientPutPatient: 'PUT /v8/patients/{patient_id} patientId! putPatientRequestBody! authorization',
    patientGetPatientMedicalProfile: 'GET /v8/patients/{patient_id}/medical_profile patientId! authorization',
    patientPutPatientMedicalProfile:
      'PUT /v8/patients/{patient_id}/medical_profile patientId! putPatientMedicalProfileRequestBody! authorization',
    patientGetFamilyPatients: 'GET /v8/patients/{patient_id}/family_patients patientId! authorization',
    patientPostFamilyPatient:
      'POST /v8/patients/{patient_id}/family_patients patientId! authorization! postFamilyPatientRequestBody!',
    patientPutFamilyPatient:
      'PUT /v8/patients/{patient_id}/family_patients/{family_patient_id} patientId! familyPatientId! authorization! putFamilyPatientRequestBody!',
    patientDeleteFamilyPatient:
      'DELETE /v8/patients/{patient_id}/family_patients/{family_patient_id} patientId! familyPatientId! authorization!',
    patientGetNotificationSetting:
      'GET /v8/patients/{patient_id}/notification_setting patientId! authorization!',
    patientPutNotificationSetting:
      'PUT /v8/patients/{patient_id}/notification_setting patientId! authorization! putNotificationSettingRequestBody!',
    patientGetPatientPoints: 'GET /v8/patients/{patient_id}/points patientId! authorization!',
    patientPostPatientPoints:
      'POST /v8/patients/{patient_id}/points patientId! authorization! postPatientPointsRequestBody!',
    patientGetPointHistories: 'GET /v8/patients/{patient_id}/point_histories patientId! authorization!',
    patientPostOrganization:
      'POST /v8/patients/{patient_id}/organization patientId! postOrganizationRequestBody! authorization',
  },
  BodyTemperature: {
    bodyTemperatureGet: 'GET /v8/body_temperatures/{body_temperature_id} bodyTemperatureId! authorization',
    bodyTemperatureList: 'GET /v8/body_temperatures patientId! created_at_gte created_at_lt authorization',
    bodyTemperaturePost: 'POST /v8/body_temperatures postRequestBody! authorization',
  },
  StressCheck: {
    stressCheckDelete: 'DELETE /v8/stress_checks/{stress_check_id} stressCheckId! authorization',
    stressCheckGet: 'GET /v8/stress_checks/{stress_check_id} stressCheckId! authorization',
    stressCheckList: 'GET /v8/stress_checks patientId! created_at_gte created_at_lt authorization',
    stressCheckMarkAsReadStressCheck:
      'PUT /v8/stress_checks/{stress_check_id}/read stressCheckId! authorization',
    stressCheckPost: 'POST /v8/stress_checks postRequestBody! authorization',
  },
  HealthCheck: {
    healthCheckGet: 'GET /v8/health_checks/{health_check_id} healthCheckId! authorization',
    healthCheckList: 'GET /v8/health_checks authorization',
    healthCheckPost: 'POST /v8/health_checks postRequestBody! authorization',
  },
  Allergy: {
    allergyList: 'GET /v8/allergies q',
  },
  ApiInfo: {
    apiInfoGet: 'GET /',
  },
  AppFeedback: {
    appFeedbackPostAppFeedback: 'POST /v8/app_feedbacks authorization! postAppFeedbackRequestBody!',
  },
  Contact: {
    contactPostContact: 'POST /v8/contact authorization! postContactRequestBody!',
  },
  Faq: {
    faqList: 'GET /v8/faq userType!',
  },
  Illness: {
    illnessGet: 'GET /v8/illnesses q!',
  },
  MarketMedicine: {
    marketMedicineList: 'GET /v8/market_medicines q disease_id',
  },
  Message: {
    messageListMessages: 'GET /v8/messages authorization',
    messageGetMessage: 'GET /v8/messages/{message_id} messageId! authorization',
    messageMarkAsReadMessage: 'PUT /v8/messages/{message_id}/read messageId! authorization',
    messageGetMessageStatus: 'GET /v8/message_status authorization',
  },
  PrescriptionMedicine: {
    prescriptionMedicineList: 'GET /v8/prescription_medicines q',
  },
  Relationship: {
    relationshipList: 'GET /v8/relationships',
  },
  Swagger: {
    swaggerSwaggerSwaggerJson: 'GET /swagger/swagger.json',
  },
} as const;
