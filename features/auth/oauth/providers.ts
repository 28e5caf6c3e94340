import { appconf, ReleaseChannel } from '@/api/client/appconf';
import { device } from '@/platform/device';
import type { OAuthProvider } from '@/platform/oauth';
import { settings } from '@/settings';

const { google, microsoft, municipal } = settings.identityProviders;
const chooseAccount = { prompt: 'select_account' };

export const microsoftAccount: OAuthProvider = {
  issuer: microsoft.server,
  endpoints: {
    authorization: `${microsoft.server}/common/oauth2/v2.0/authorize`,
    token: `${microsoft.server}/common/oauth2/v2.0/token`,
  },
  clientId: microsoft.clientId,
  redirectUri: 'com.tavro://auth/',
  scopes: ['User.Read'],
  parameters: chooseAccount,
};

const googleScopes = { scopes: ['openid', 'profile', 'email'], parameters: chooseAccount };

export const googleAccount: OAuthProvider =
  device.os === 'ios'
    ? {
        issuer: google.server,
        endpoints: {
          authorization: `${google.server}/o/oauth2/auth`,
          token: `${google.server}/o/oauth2/token`,
        },
        clientId: google.iosClientId,
        redirectUri: `${google.iosClientId.split('.').reverse().join('.')}:/oauth2redirect`,
        ...googleScopes,
      }
    : {
        issuer: google.server,
        clientId: google.androidClientId,
        redirectUri: 'com.tavro:/oauth2redirect',
        ...googleScopes,
      };

const live = appconf.release_channel === ReleaseChannel.PRODUCTION;
const tenant = live ? municipal.production : municipal.staging;
const userFlow = `${tenant.server}/${tenant.tenantId}/b2c_1a_signup_signin/oauth2/v2.0`;

/** The municipal identity provider. Each city brings an authorization endpoint of its own. */
export const msalConfig = {
  clientId: tenant.clientId,
  issuer: `${tenant.server}/${tenant.tenantId}/v2.0/`,
  token_endpoint: `${userFlow}/token`,
  end_session_endpoint: `${userFlow}/logout`,
  scopes: [
    'openid',
    'offline_access',
    `${tenant.scopePrefix}/user-optin.read`,
    `${tenant.scopePrefix}/user.read`,
  ],
  redirectUri: `com.tavro.patient${live ? '' : 'staging'}://quorlan/auth/callback`,
  // Registered in these letters; whoever compares an address with it disregards the case.
  optRedirectUri: `com.tavro.Patient${live ? '' : 'Staging'}://quorlan/optin/callback`,
};
