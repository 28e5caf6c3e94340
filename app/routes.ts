/**
 * The routes of the app with their parameters. A feature adds its own in its folder:
 *
 *   declare module '@/app/routes' {
 *     interface Routes {
 *       'Doctor/Profile': { id: number };
 *     }
 *   }
 *
 * A screen of a feature's stack has the stack before its name, one of the main stack has not. Parameters are plain data.
 */
export interface Routes {
  NetworkErrorScreen: undefined;
  ServerErrorScreen: undefined;
}

/** Where the main stack leads to once somebody has signed in: the stacks of the features. */
export type SignedInRoute =
  | 'Tab'
  | 'Consultation'
  | 'Doctor'
  | 'Location'
  | 'Healthcast'
  | 'MedicalRecord'
  | 'OnlineMedical'
  | 'Profile'
  | 'Message'
  | 'HouseCall'
  | 'FamilyDoctor';

export type SignedOutRoute = 'Auth' | 'NotificationSettingModal';

/**
 * The stacks that do something for one member. Each opening has a store of its own, which begins and ends with its route:
 * several may lie over each other.
 */
export const flows = ['Consultation', 'OnlineMedical'] as const satisfies SignedInRoute[];

/** Screens of another stack that these show as well: opened from there, they stay in it. */
export const guests = {
  MedicalRecord: ['Consultation/CouponDetail', 'Consultation/CouponUsedDetail'],
  FamilyDoctor: [
    'Location/HospitalSearchCondition',
    'Location/HospitalSearchKeyword',
    'Location/HospitalSearchKeywordResult',
  ],
  HouseCall: [
    'Consultation/PatientSelect',
    'Consultation/DiseaseSelect',
    'Consultation/SubDiseaseSelect',
    'Consultation/BodySectionSelect',
    'Consultation/BodyPartSelect',
    'Consultation/Question',
  ],
} as const satisfies { [Stack in SignedInRoute]?: readonly (keyof Routes)[] };

/** What a route is called in its own stack. */
export type ShortName<Key> = Key extends `${string}/${infer Name}` ? Name : Key;

/** What a stack shows: its own screens and its guests. */
export type RouteOf<Stack> =
  | Extract<keyof Routes, `${Stack & string}/${string}`>
  | (Stack extends keyof typeof guests ? (typeof guests)[Stack][number] : never);

/** What opens over any screen, whoever is signed in. */
export type SharedRoute = Exclude<keyof Routes, SignedInRoute | SignedOutRoute | `${string}/${string}`>;

export type RouteName = SignedInRoute | SignedOutRoute | keyof Routes;

export type RouteParams<Name> = Name extends keyof Routes ? Routes[Name] : undefined;

/** The routes that open without parameters. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends RouteParams<Name> ? Name : never;
}[RouteName];

/** A route with its parameters, as a card or a list of links holds it. */
export type RouteTarget = {
  [Name in RouteName]: { screen: Name } & (undefined extends RouteParams<Name>
    ? { params?: RouteParams<Name> }
    : { params: RouteParams<Name> });
}[RouteName];
