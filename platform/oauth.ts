import type { DiscoveryDocument } from 'expo-auth-session';
import { browser } from './browser';
import { secret } from './secret';
import { inTime } from './wait';

export type OAuthProvider = {
  /** Where the provider describes its endpoints, unless they are given. */
  issuer: string;
  endpoints?: { authorization: string; token: string };
  clientId: string;
  redirectUri: string;
  scopes: string[];
  /** Further parameters of the authorization request. */
  parameters?: Record<string, string>;
};

export type OAuthTokens = { accessToken: string; idToken?: string };

/**
 * Holds the secrets of a sign-in until its page has answered. Android shows a page that is still open in place of a new
 * one, even after it has ended the app: the answer then belongs to these.
 */
const askedKey = 'signIn';

/** How long the provider's server may take for an answer, ms */
const patience = 20_000;

/**
 * Signs in at an identity provider, with a proof key and a random state that the answer must repeat. Gives null
 * when the user leaves the provider's page.
 */
export async function authorize(provider: OAuthProvider): Promise<OAuthTokens | null> {
  const { AuthRequest, exchangeCodeAsync, fetchDiscoveryAsync } = await import('expo-auth-session');
  const { issuer, endpoints, clientId, redirectUri, scopes, parameters } = provider;
  const discovery: DiscoveryDocument = endpoints
    ? { authorizationEndpoint: endpoints.authorization, tokenEndpoint: endpoints.token }
    : await inTime(fetchDiscoveryAsync(issuer), patience);
  const request = new AuthRequest({ clientId, redirectUri, scopes, extraParams: parameters });
  // A phone whose secure store is broken signs in all the same, as long as the app runs.
  const asked = await secret.get(askedKey).catch(() => null);
  Object.assign(request, JSON.parse(asked ?? '{}'));
  const url = await request.makeAuthUrlAsync(discovery);
  const { state, codeVerifier, codeChallenge } = request;
  await secret.set(askedKey, JSON.stringify({ state, codeVerifier, codeChallenge })).catch(() => {});

  const session = await browser.openAuthSession(url, redirectUri);
  if (session.type === 'cancel') return null;
  await secret.remove(askedKey).catch(() => {});
  const answer = request.parseReturnUrl(session.url);
  if (answer.type !== 'success' || !answer.params.code)
    throw new Error('The identity provider refused the sign-in');

  const exchange = exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: answer.params.code,
      extraParams: { code_verifier: request.codeVerifier ?? '' },
    },
    discovery,
  );
  const { accessToken, idToken } = await inTime(exchange, patience);
  return { accessToken, idToken };
}
