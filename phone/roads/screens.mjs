// Every screen draws on a phone: its first sight, its data and its end leave no error behind.
import assert from 'node:assert/strict';
import { guests } from '../../app/routes.ts';
import { sampleParameters } from '../parameters.ts';
import { signIn, walk } from '../walk.mjs';

await walk(async (phone, service) => {
  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.see('体温チェック');
  let main = phone.navigation;
  while (!main.getState().routeNames.includes('Tab')) main = main.getParent();
  const failures = [];
  const parameters = await sampleParameters(service);

  const open = async (stack, screen) => {
    main.reset({ index: 0, routes: [{ name: 'Tab' }] });
    const guest = guests[stack]?.find((route) => route.endsWith(`/${screen}`));
    const params = parameters[guest ?? `${stack}/${screen}`] ?? parameters[screen ?? stack];
    main.navigate(stack, screen ? { screen, params } : params);
    await phone.settle();
    phone.alerts.length = 0;
    const [error] = phone.errors.splice(0);
    if (error) failures.push(`${stack} ${screen ?? ''}: ${error.message ?? error}`);
  };
  for (const stack of main.getState().routeNames) {
    await open(stack);
    const nested = main.getState().routes.at(-1).state?.routeNames ?? [];
    for (const screen of nested) await open(stack, screen);
  }
  assert.deepEqual(failures, []);
});
