/** The identity record with which a municipality's provider answers a sign-in. */
export interface CityOSAuthResult {
  /** Where the person consents to sharing the identity, while that has not happened yet. */
  optin_url?: string;
  authentication_token?: string;
  uniq_id?: string;
  sub?: string;
  sso_city_id?: number | string;
  super_city_id?: number | string;
  first_name?: string;
  last_name?: string;
  email?: string;
  gender?: number | string;
  date_of_birth?: string;
}
