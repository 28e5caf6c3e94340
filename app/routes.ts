/**
 * The routes of the app with their parameters. A feature adds its own in its folder:
 *
 *   declare module '@/app/routes' {
 *     interface Routes {
 *       DiseaseSelect: { patientId: number } | undefined;
 *       'Doctor/Profile': { id: number };
 *     }
 *   }
 *
 * A name that several stacks have stands with its stack. Parameters are plain data.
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
  | 'Purchase'
  | 'Profile'
  | 'Message'
  | 'Vaccine'
  | 'PCRCheck'
  | 'HouseCall'
  | 'FamilyDoctor';

export type SignedOutRoute = 'Auth' | 'NotificationSettingModal';

type StackKey = Extract<keyof Routes, `${string}/${string}`>;
type PlainKey = Exclude<keyof Routes, StackKey>;
type NameIn<Stack extends string, Key> = Key extends `${Stack}/${infer Name}` ? Name : never;

/** What a route is called in its own stack. */
export type ShortName<Key> = Key extends `${string}/${infer Name}` ? Name : Key;

/** The names that the table of a stack may have. */
export type ScreenName = ShortName<keyof Routes>;

/** The routes that can stand inside a stack of the main stack. */
export type NestedName<Stack extends string> = Exclude<PlainKey, SignedInRoute> | NameIn<Stack, StackKey>;

export type NestedParams<Stack extends string, Name> = `${Stack}/${Name & string}` extends keyof Routes
  ? Routes[`${Stack}/${Name & string}`]
  : Name extends keyof Routes
    ? Routes[Name]
    : never;

/** Opens a stack at one of its screens. */
export type NestedTarget<Stack extends string> = {
  [Name in NestedName<Stack>]: undefined extends NestedParams<Stack, Name>
    ? { screen: Name; params?: NestedParams<Stack, Name> }
    : { screen: Name; params: NestedParams<Stack, Name> };
}[NestedName<Stack>];

export type RouteName = SignedInRoute | SignedOutRoute | PlainKey;

/** A stack takes one of its screens; another main route that nobody has declared yet takes anything. */
export type RouteParams<Name> = Name extends keyof Routes
  ? Routes[Name]
  : Name extends SignedInRoute
    ? NestedTarget<Name> | undefined
    : object | undefined;

/** The routes that open without parameters. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends RouteParams<Name> ? Name : never;
}[RouteName];

/** A route with its parameters, as a card or a list of links holds it. */
export type RouteTarget = {
  [Name in SignedInRoute]: { screen: Name } & (undefined extends RouteParams<Name>
    ? { params?: RouteParams<Name> }
    : { params: RouteParams<Name> });
}[SignedInRoute];
