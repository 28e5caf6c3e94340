/**
 * Whom a release must have each setting for; README.md beside this file explains them. Without an address the app would
 * fall back on the local service, which only a developer has.
 */
const addresses = {
  all: [
    'EXPO_PUBLIC_API_PRODUCTION',
    'EXPO_PUBLIC_FAMILY_DOCTOR_PRODUCTION',
    'EXPO_PUBLIC_ONLINE_MEDICAL_PRODUCTION',
    'EXPO_PUBLIC_AI_PLATFORM_PRODUCTION',
    'EXPO_PUBLIC_MAINTENANCE_PRODUCTION',
    'EXPO_PUBLIC_START_INFO_URL',
    'EXPO_PUBLIC_LOG_URL',
    'EXPO_PUBLIC_SITE',
    'EXPO_PUBLIC_LANDING_SITE',
    'EXPO_PUBLIC_FAQ_URL',
    'EXPO_PUBLIC_DOCUMENT_STORAGE',
    'EXPO_PUBLIC_HOSPITAL_PICTURE',
    'EXPO_PUBLIC_STRESS_CHECK_PICTURE',
    'EXPO_PUBLIC_TEMPERATURE_CHECK_PICTURE',
    'EXPO_PUBLIC_OTHER_CONDITIONS_PICTURE',
    'EXPO_PUBLIC_CHART_PAGE_URL',
    'EXPO_PUBLIC_FORECAST_SOURCE_URL',
    'EXPO_PUBLIC_SESSION_ROOM',
    'EXPO_PUBLIC_TRANSLATION_SERVER',
    'EXPO_PUBLIC_FURIGANA_URL',
    'EXPO_PUBLIC_POSTAL_CODE_SEARCH',
    'EXPO_PUBLIC_GEOCODING_URL',
    'EXPO_PUBLIC_MAP_SEARCH_URL',
  ],
  browser: ['EXPO_PUBLIC_MAP_TILES_URL'],
  // A browser can't be led back from the pages of identity providers.
  phones: [
    'EXPO_PUBLIC_CITY_ID_SERVER_PRODUCTION',
    'EXPO_PUBLIC_GOOGLE_ID_SERVER',
    'EXPO_PUBLIC_MICROSOFT_ID_SERVER',
  ],
  staging: [
    'EXPO_PUBLIC_API_STAGING',
    'EXPO_PUBLIC_API_DEVELOPMENT',
    'EXPO_PUBLIC_HEALTH_CHECK_STAGING',
    'EXPO_PUBLIC_FAMILY_DOCTOR_STAGING',
    'EXPO_PUBLIC_ONLINE_MEDICAL_DEVELOPMENT',
    'EXPO_PUBLIC_AI_PLATFORM_DEVELOPMENT',
    'EXPO_PUBLIC_MAINTENANCE_DEVELOPMENT',
    'EXPO_PUBLIC_CITY_ID_SERVER_STAGING',
  ],
  none: ['EXPO_PUBLIC_MY_NUMBER_PORTAL', 'EXPO_PUBLIC_SERVICE_URL'],
};
const others = {
  all: [
    'EXPO_PUBLIC_PHARMACY_NAME',
    'EXPO_PUBLIC_PHARMACY_ADDRESS',
    'EXPO_PUBLIC_PHARMACY_PHONE',
    'EXPO_PUBLIC_TRANSLATION_DEPLOYMENT',
    'EXPO_PUBLIC_FURIGANA_APPLICATION_ID',
    'EXPO_PUBLIC_GEOCODING_KEY',
  ],
  browser: ['EXPO_PUBLIC_MAP_TILES_ATTRIBUTION'],
  phones: [
    'EXPO_PUBLIC_CITY_ID_TENANT_PRODUCTION',
    'EXPO_PUBLIC_CITY_ID_CLIENT_PRODUCTION',
    'EXPO_PUBLIC_CITY_ID_SCOPES_PRODUCTION',
    'EXPO_PUBLIC_MICROSOFT_ID_CLIENT',
    'EXPO_PUBLIC_PARTNER_EMAIL_DOMAIN',
    'EXPO_PUBLIC_PAYMENT_KEY_LIVE',
    'EXPO_PUBLIC_ATTRIBUTION_TOKEN',
    'EXPO_PUBLIC_ATTRIBUTION_EVENTS',
  ],
  Android: [
    'EXPO_PUBLIC_GOOGLE_ID_ANDROID_CLIENT',
    'MAPS_KEY_ANDROID',
    'FIREBASE_FILE_ANDROID',
    'ANDROID_KEYSTORE',
    'ANDROID_KEYSTORE_PASSWORD',
    'ANDROID_KEY_ALIAS',
    'ANDROID_KEY_PASSWORD',
  ],
  iOS: ['EXPO_PUBLIC_GOOGLE_ID_IOS_CLIENT', 'MAPS_KEY_IOS', 'FIREBASE_FILE_IOS', 'APPLE_TEAM'],
  staging: [
    'EXPO_PUBLIC_CITY_ID_TENANT_STAGING',
    'EXPO_PUBLIC_CITY_ID_CLIENT_STAGING',
    'EXPO_PUBLIC_CITY_ID_SCOPES_STAGING',
    'EXPO_PUBLIC_PAYMENT_KEY_TEST',
  ],
};

/** For whom each setting must be there: "all", "browser", "phones", "Android", "iOS" or "staging"; "none" may be absent. */
const neededBy = Object.fromEntries(
  [addresses, others].flatMap((lists) =>
    Object.entries(lists).flatMap(([who, names]) => names.map((name) => [name, who])),
  ),
);

const systems = { web: ['browser'], android: ['phones', 'Android'], ios: ['phones', 'iOS'] };

const usersOf = (system, channel) => [
  'all',
  ...(systems[system] ?? []),
  ...(channel === 'staging' ? ['staging'] : []),
];

/** The settings that only other systems or channels need: all that a build is given can be read in its code. */
const foreignSettings = (system, channel) =>
  Object.keys(neededBy).filter((name) => ![...usersOf(system, channel), 'none'].includes(neededBy[name]));

/**
 * What is wrong with a build's settings, a line each. `RELEASE_SYSTEM` names the system that a release is for.
 * @param {Record<string, string | undefined>} env
 */
function settingFaults(env) {
  const channel = env.EXPO_PUBLIC_RELEASE_CHANNEL || 'production';
  const system = env.RELEASE_SYSTEM;
  const channels = ['production', 'staging', ...(system ? [] : ['development'])];
  if (!channels.includes(channel)) {
    return [`EXPO_PUBLIC_RELEASE_CHANNEL is "${channel}", not one of: ${channels.join(', ')}`];
  }

  // A build that names the local service, though it be by an empty text, means it.
  const isForUsers = system || (channel !== 'development' && env.EXPO_PUBLIC_SERVICE_URL === undefined);
  const users = usersOf(system, channel);
  const isNeeded = (name) =>
    users.includes(neededBy[name]) &&
    // Pictures come from the production server in every channel.
    (channel === 'production' || name === 'EXPO_PUBLIC_API_PRODUCTION' || !/_(PRODUCTION|LIVE)$/.test(name));
  // An empty address keeps no log.
  const isThere = (name) => env[name] || (name === 'EXPO_PUBLIC_LOG_URL' && env[name] === '');
  const missing = isForUsers ? Object.keys(neededBy).filter((name) => isNeeded(name) && !isThere(name)) : [];

  // Phones refuse to send anything unencrypted, except to a developer's own service.
  const isAddress = (name) =>
    channel === 'development' || name === 'EXPO_PUBLIC_SERVICE_URL'
      ? /^https?:\/\/[^\s/]+\S*$/
      : /^https:\/\/[^\s/]+\S*$/;
  const given = Object.values(addresses)
    .flat()
    .filter((name) => env[name]);
  const wrong = given.filter((name) => !isAddress(name).test(env[name]));
  // To the servers the app adds paths of its own.
  const withPath = given.filter(
    (name) => /_(SERVER|PRODUCTION|STAGING|DEVELOPMENT)$/.test(name) && /\/\/[^/]+\/./.test(env[name]),
  );

  return [
    ...missing.map((name) => `${name} is missing`),
    ...wrong.map((name) => `${name} is "${env[name]}", not an address that begins with https://`),
    ...withPath.map((name) => `${name} is "${env[name]}", but takes no path: end it after the server's name`),
    ...(isRecordOfTexts(env.EXPO_PUBLIC_ATTRIBUTION_EVENTS || '{}')
      ? []
      : ['EXPO_PUBLIC_ATTRIBUTION_EVENTS is not a JSON record of texts, such as {"event": "token"}']),
  ];
}

function isRecordOfTexts(json) {
  try {
    const record = JSON.parse(json);
    return (
      record?.constructor === Object && Object.values(record).every((value) => typeof value === 'string')
    );
  } catch {
    return false;
  }
}

module.exports = { neededBy, foreignSettings, settingFaults };
