/**
 * Every value that a deployment brings: hosts, keys, tokens and outside pages.
 * Each comes from its environment variable at build time. A host that is not set falls back on
 * the local service, so that a developer's build needs none of them.
 */

const browserOrigin = typeof window === 'undefined' ? undefined : window.location?.origin;

/** The local service: the browser is served by it, an Android emulator reaches it under this address. */
const localService = process.env.EXPO_PUBLIC_SERVICE_URL || browserOrigin || 'http://10.0.2.2:4010';

/** Scheme and host without a closing slash. */
const server = (value: string | undefined, localPrefix = '') =>
  (value || localService + localPrefix).replace(/\/+$/, '');

export const settings = {
  /** "production", "staging" or "development" */
  releaseChannel: process.env.EXPO_PUBLIC_RELEASE_CHANNEL || 'production',
  localService,

  servers: {
    api: {
      production: server(process.env.EXPO_PUBLIC_API_PRODUCTION),
      staging: server(process.env.EXPO_PUBLIC_API_STAGING),
      development: server(process.env.EXPO_PUBLIC_API_DEVELOPMENT),
    },
    healthCheck: {
      staging: server(process.env.EXPO_PUBLIC_HEALTH_CHECK_STAGING),
    },
    familyDoctor: {
      production: server(process.env.EXPO_PUBLIC_FAMILY_DOCTOR_PRODUCTION, '/family-doctor'),
      staging: server(process.env.EXPO_PUBLIC_FAMILY_DOCTOR_STAGING, '/family-doctor'),
    },
    onlineMedical: {
      production: server(process.env.EXPO_PUBLIC_ONLINE_MEDICAL_PRODUCTION),
      development: server(process.env.EXPO_PUBLIC_ONLINE_MEDICAL_DEVELOPMENT),
    },
    aiPlatform: {
      production: server(process.env.EXPO_PUBLIC_AI_PLATFORM_PRODUCTION, '/ai'),
      development: server(process.env.EXPO_PUBLIC_AI_PLATFORM_DEVELOPMENT, '/ai'),
    },
    maintenance: {
      production: server(process.env.EXPO_PUBLIC_MAINTENANCE_PRODUCTION),
      development: server(process.env.EXPO_PUBLIC_MAINTENANCE_DEVELOPMENT),
    },
  },

  /** The file that names the current resource pack. */
  startInfoUrl: process.env.EXPO_PUBLIC_START_INFO_URL || `${localService}/common_start_info.json`,

  /** Milliseconds before the second, third, ... attempt of a request. */
  retryIntervals: [500, 1500],

  networkErrorLog: {
    /** An empty one keeps no log. */
    url: process.env.EXPO_PUBLIC_LOG_URL ?? `${localService}/ulog`,
    enabled: process.env.EXPO_PUBLIC_LOG_ENABLED !== 'false',
  },

  attribution: {
    appToken: process.env.EXPO_PUBLIC_ATTRIBUTION_TOKEN || '',
    /** A JSON record: the token that the attribution service issued for each event, by the event's name. */
    eventTokens: JSON.parse(process.env.EXPO_PUBLIC_ATTRIBUTION_EVENTS || '{}') as Record<string, string>,
  },

  identityProviders: {
    google: {
      server: server(process.env.EXPO_PUBLIC_GOOGLE_ID_SERVER, '/id/google'),
      androidClientId: process.env.EXPO_PUBLIC_GOOGLE_ID_ANDROID_CLIENT || '',
      iosClientId: process.env.EXPO_PUBLIC_GOOGLE_ID_IOS_CLIENT || '',
    },
    microsoft: {
      server: server(process.env.EXPO_PUBLIC_MICROSOFT_ID_SERVER, '/id/microsoft'),
      clientId: process.env.EXPO_PUBLIC_MICROSOFT_ID_CLIENT || '',
    },
    municipal: {
      production: {
        server: server(process.env.EXPO_PUBLIC_CITY_ID_SERVER_PRODUCTION, '/id/city'),
        tenantId: process.env.EXPO_PUBLIC_CITY_ID_TENANT_PRODUCTION || 'tenant',
        clientId: process.env.EXPO_PUBLIC_CITY_ID_CLIENT_PRODUCTION || '',
        scopePrefix: process.env.EXPO_PUBLIC_CITY_ID_SCOPES_PRODUCTION || '',
      },
      staging: {
        server: server(process.env.EXPO_PUBLIC_CITY_ID_SERVER_STAGING, '/id/city'),
        tenantId: process.env.EXPO_PUBLIC_CITY_ID_TENANT_STAGING || 'tenant',
        clientId: process.env.EXPO_PUBLIC_CITY_ID_CLIENT_STAGING || '',
        scopePrefix: process.env.EXPO_PUBLIC_CITY_ID_SCOPES_STAGING || '',
      },
    },
  },

  /** Addresses of this domain belong to members of the partner organisation. */
  partnerEmailDomain: process.env.EXPO_PUBLIC_PARTNER_EMAIL_DOMAIN || 'velto.example',

  payment: {
    livePublishableKey: process.env.EXPO_PUBLIC_PAYMENT_KEY_LIVE || '',
    testPublishableKey: process.env.EXPO_PUBLIC_PAYMENT_KEY_TEST || '',
  },

  furigana: {
    url: server(process.env.EXPO_PUBLIC_FURIGANA_URL, '/FuriganaService'),
    applicationId: process.env.EXPO_PUBLIC_FURIGANA_APPLICATION_ID || '',
  },

  /** Finds the address of a postal code. */
  postalCodeSearch: server(process.env.EXPO_PUBLIC_POSTAL_CODE_SEARCH, '/postal'),

  geocoding: {
    url: process.env.EXPO_PUBLIC_GEOCODING_URL || `${localService}/geocode/json`,
    key: process.env.EXPO_PUBLIC_GEOCODING_KEY || '',
  },

  /** The pictures of the browser's map, by zoom level and place; phones have a map of their own. */
  mapTiles: {
    url: process.env.EXPO_PUBLIC_MAP_TILES_URL || `${localService}/tiles/{z}/{x}/{y}.svg`,
    attribution: process.env.EXPO_PUBLIC_MAP_TILES_ATTRIBUTION || '',
  },

  /** The web map's search, which the encoded name of a place follows. */
  mapSearch: process.env.EXPO_PUBLIC_MAP_SEARCH_URL || `${localService}/maps/search/`,

  /** Translates notices: a web application of its own on a script service. */
  translation: {
    server: server(process.env.EXPO_PUBLIC_TRANSLATION_SERVER),
    deploymentId: process.env.EXPO_PUBLIC_TRANSLATION_DEPLOYMENT || 'local',
  },

  /** The picture over the stress check's questions. */
  stressCheckPicture: process.env.EXPO_PUBLIC_STRESS_CHECK_PICTURE || `${localService}/pictures/stress.png`,

  /** The picture over the temperature check's questions. */
  temperatureCheckPicture:
    process.env.EXPO_PUBLIC_TEMPERATURE_CHECK_PICTURE || `${localService}/pictures/thermometer.png`,

  /** The picture of the entry "その他" in the condition list. */
  otherConditionsPicture:
    process.env.EXPO_PUBLIC_OTHER_CONDITIONS_PICTURE || `${localService}/pictures/others.png`,

  /** Where the pictures of conditions lie that the app names itself. */
  documentStorage: server(process.env.EXPO_PUBLIC_DOCUMENT_STORAGE, '/documents'),

  /** Stands in for a hospital without a picture. */
  hospitalPicture: process.env.EXPO_PUBLIC_HOSPITAL_PICTURE || `${localService}/pictures/hospital.png`,

  /** A page with a canvas "chart" and the charting library of that name; the forecast draws into it. */
  chartPageUrl: process.env.EXPO_PUBLIC_CHART_PAGE_URL || `${localService}/chart`,

  /** Where the ministry publishes the figures that the forecast rests on. */
  forecastSourcePageUrl: process.env.EXPO_PUBLIC_FORECAST_SOURCE_URL || `${localService}/forecast-source`,

  /** The service's own web sites, which the app opens in a browser. */
  sites: {
    service: server(process.env.EXPO_PUBLIC_SITE),
    landing: server(process.env.EXPO_PUBLIC_LANDING_SITE),
    familyDoctorTerms: `${server(process.env.EXPO_PUBLIC_SITE)}/docs/care-doctor-terms/simple/`,
    faq: process.env.EXPO_PUBLIC_FAQ_URL || `${localService}/pack/jp/docs/faq.html`,
  },

  onlineCare: {
    /** Explains online care more fully than the app's own pages. */
    guide: `${server(process.env.EXPO_PUBLIC_SITE)}/online-medical-care-guide`,
    /** Where people register their national identity card as an insurance card. */
    myNumberPortal: process.env.EXPO_PUBLIC_MY_NUMBER_PORTAL || 'https://myna.go.jp/',
    /** The room that the screens of a running session name. */
    sessionRoom: process.env.EXPO_PUBLIC_SESSION_ROOM || 'https://meet.example/wox-pelm-brq',
    /** Where those screens send people for their medicines. */
    pharmacy: {
      name: process.env.EXPO_PUBLIC_PHARMACY_NAME || 'Tavro薬局 本店',
      address: process.env.EXPO_PUBLIC_PHARMACY_ADDRESS || '東京都あさひ市本町1丁目2番3号',
      phone: process.env.EXPO_PUBLIC_PHARMACY_PHONE || '042-000-0000',
    },
  },

  /** The operator's one-line notice under the account menu. */
  copyright: process.env.EXPO_PUBLIC_COPYRIGHT || '© Tavro',
};
