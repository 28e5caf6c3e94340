declare module '@/app/routes' {
  interface Routes {
    /** Of one member, or of the whole account */
    ConsultationRecordList: { patientId?: number } | undefined;
    ConsultationRecord: { id: number };
    ConsultationWaitRecordScreen: { id: number };
    CouponDetail: object | undefined;
    CouponUsedDetail: object | undefined;
    AnswerList: object | undefined;
    DoctorFeedback: object | undefined;
    DoctorFeedbackDetail: object | undefined;
    AfterCheckQuestion: { consultationId: number };
    BodyTemperatureRecord: undefined;
    BodyTemperatureSeeMoreRecord: { patientId: number };
    BodyTemperatureResultScreen: { temperatureId?: number; screenName?: string };
    HealthCheckRecord: undefined;
    HealthCheckSeeMoreRecord: { patientId: number; isShowFuri?: boolean };
    HealthCheckResultScreen: {
      temperatureId?: number;
      patientId?: number;
      screenName?: string;
      isShowFuri?: boolean;
    };
    HealthConditionRecord: undefined;
    HealthConditionResultScreen: { healthConditionId?: number; screenName?: string };
    HealthConditionDetailScreen: { healthConditionId?: number; screenName?: string };
    StressCheckRecordList: undefined;
    StressCheckRecord: { id?: number; lang?: string; sectionType?: string };
    QuestionnaireRecord: undefined;
    QuestionnaireChatbot: object | undefined;
    MentalCheckRecord: { isShowFuri?: boolean } | undefined;
    MentalCheckDetail: { mentalCheckId?: number; isFromHistory?: boolean } | undefined;
    'MedicalRecord/FamilyDoctorDetail': object | undefined;
    'MedicalRecord/OnlineMedicalConsultationHistory': undefined;
  }
}

export {};
