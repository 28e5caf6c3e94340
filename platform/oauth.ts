import type { AuthRequest, DiscoveryDocument } from 'expo-auth-session';
import { browser } from './browser';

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

/** By provider, until it has answered: Android shows a page again that was left open, in place of a new one. */
const asked = new Map<OAuthProvider, AuthRequest>();

/**
 * Signs in at an identity provider, with a proof key and a random state that the answer must repeat. Gives null
 * when the user leaves the provider's page.
 */
export async function authorize(provider: OAuthProvider): Promise<OAuthTokens | null> {
  const { AuthRequest, exchangeCodeAsync, fetchDiscoveryAsync } = await import('expo-auth-session');
  const { issuer, endpoints, clientId, redirectUri, scopes, parameters } = provider;
  const discovery: DiscoveryDocument = endpoints
    ? { authorizationEndpoint: endpoints.authorization, tokenEndpoint: endpoints.token }
    : await fetchDiscoveryAsync(issuer);
  const request =
    asked.get(provider) ?? new AuthRequest({ clientId, redirectUri, scopes, extraParams: parameters });
  asked.set(provider, request);

  const session = await browser.openAuthSession(await request.makeAuthUrlAsync(discovery), redirectUri);
  if (session.type === 'cancel') return null;
  asked.delete(provider);
  const answer = request.parseReturnUrl(session.url);
  if (answer.type !== 'success' || !answer.params.code)
    throw new Error('The identity provider refused the sign-in');

  const { accessToken, idToken } = await exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: answer.params.code,
      extraParams: { code_verifier: request.codeVerifier ?? '' },
    },
    discovery,
  );
  return { accessToken, idToken };
}
