import { del, post } from '../client/call';
import { factory } from '../client/factory';
import { json, tokenAlways, tokenIfSet, type Token } from './rows';

export interface DeviceTokenRegistration {
  /** The signed-in user's id. */
  tokenable_id: string;
  tokenable_type: 'User';
  devise_type: 'Android' | 'Iphone';
  token: string;
  devise_language: string;
  /** The system's name again, not its version. */
  os_version: 'Android' | 'Iphone';
  version: string;
  devise_name: string;
  devise_size: string;
}

export const DeviseTokenApiFactory = factory({
  postDeviseToken: (token: Token, registration: DeviceTokenRegistration) =>
    post('/devise_tokens', { headers: tokenIfSet(token), body: { json: registration }, repeats: true }),
  deleteToken: (token: Token, deviceToken: string) =>
    del('devise_tokens/destroy_token', {
      query: [['token', deviceToken, 'given']],
      headers: tokenAlways(token, json),
      repeats: true,
    }),
});
