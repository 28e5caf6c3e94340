/**
 * The routes of the app with their parameters. A feature adds its own in its folder:
 *
 *   declare module '@/app/routes' {
 *     interface Routes {
 *       DiseaseSelect: { patientId: number } | undefined;
 *     }
 *   }
 */
export interface Routes {
  InitStack: undefined;
  MainWrapperStack: undefined;
  MainStack: undefined;
  NetworkErrorScreen: undefined;
  ServerErrorScreen: undefined;
}

/** What a feature's own stack is typed with: its routes take their declared parameters, others any. */
export type StackRoutes = { [Name in keyof Routes]: Routes[Name] } & Record<string, object | undefined>;

/** The routes of the main stack, which every feature can open. */
export type MainRoute =
  | SignedInRoute
  | SignedOutRoute
  | 'DocumentModal'
  | 'WebviewFullModal'
  | 'SelectorModal'
  | 'DatePickerModal'
  | 'DateYMPickerModal'
  | 'DateTimePickerModal'
  | 'PatientSelectModal'
  | 'SuperCityApproveModal'
  | 'PatientAddModal'
  | 'OrganizationQrModal'
  | 'CompanySelectorModal'
  | 'ImageDetailScreen'
  | 'CompanyLinkScreen'
  | 'CompanyNameDisplayScreen'
  | 'DesignationSelectScreen'
  | 'SubDesignationSelectScreen'
  | 'Status'
  | 'SchoolQrModal'
  | 'SchoolDeptScreen'
  | 'SelectClassScreen'
  | 'SelectClassGradeScreen'
  | 'SelectActivityScreen'
  | 'SuperCityQrModal'
  | 'HealthForCaastDetailsModal'
  | 'ProfileMedicalHistory'
  | 'PatientMedicalPlansHistory'
  | 'PatientMedicalPlansQuestions'
  | 'AllergiesSelectScreen'
  | 'MedicineSelectScreen'
  | 'AddDiseaseSelectScreen'
  | 'AddSmokeSelectScreen'
  | 'AddDrinkingSelectScreen'
  | 'SubDiseaseSelect'
  | 'AddMedicalSelectScreen'
  | 'HouseCallConfirmation'
  | 'MentalCheck'
  | 'MentalCheckChatbot'
  | 'MentalExpiration'
  | 'MentalCheckDetail'
  | 'ServerErrorScreen'
  | 'NetworkErrorScreen';

export type SignedInRoute =
  | 'Tab'
  | 'Consultation'
  | 'Doctor'
  | 'Location'
  | 'Healthcast'
  | 'MedicalRecord'
  | 'OnlineMedical'
  | 'Purchase'
  | 'Profile'
  | 'Message'
  | 'Vaccine'
  | 'PCRCheck'
  | 'HouseCall'
  | 'FamilyDoctor';

export type SignedOutRoute = 'Auth' | 'NotificationSettingModal';

export type RouteName = MainRoute | keyof Routes;

/** A main route whose feature has declared no parameters yet takes any. */
export type RouteParams<Name> = Name extends keyof Routes ? Routes[Name] : object | undefined;

/** The routes that open without parameters. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends RouteParams<Name> ? Name : never;
}[RouteName];
