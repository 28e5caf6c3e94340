import type { Page } from '@playwright/test';

const taro = { login: '+819012345678', password: 'Tavro12345' };
export type Credentials = typeof taro;

/** Opens the app with a session of the demo account or of another one, past the sign-in screens. */
export async function openSession(page: Page, { credentials = taro, path = '/' } = {}) {
  const reply = await page.request.post('/v9/users/sign_in', { data: credentials });
  const { id, authentication_token: token, patients } = (await reply.json()).result.user;
  // The app must not run while its stored session is replaced: it saves its own.
  await page.goto('/pictures/home.png');
  await page.evaluate(
    (auth) => {
      localStorage.setItem('auth', auth);
      // Else the home's question for the position stands over everything.
      localStorage.setItem('locationPermission', 'true');
    },
    JSON.stringify({ initialized: true, token, authId: String(id), patientId: patients[0].id }),
  );
  await page.goto(path);
}
