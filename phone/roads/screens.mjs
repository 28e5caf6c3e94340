// Every screen draws on a phone: its first sight, its data and its end leave no error behind, and large letters break no
// layout.
import assert from 'node:assert/strict';
import { guests } from '../../app/routes.ts';
import { faultsOf } from '../layout.mjs';
import { sampleParameters } from '../parameters.ts';
import { signIn, walk } from '../walk.mjs';

await walk(async (phone, service) => {
  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.see('体温チェック');
  let main = phone.navigation;
  while (!main.getState().routeNames.includes('Tab')) main = main.getParent();
  // A small phone with the largest letters
  const window = { width: 360, height: 740, scale: 3, fontScale: 2 };
  phone.emit('didUpdateDimensions', { window, screen: window });
  const insets = { top: 24, right: 0, bottom: 16, left: 0 };
  await phone.report('RNCSafeAreaProvider', 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...window } });
  const failures = [];
  const parameters = await sampleParameters(service);

  const open = async ([stack, screen, inner]) => {
    main.reset({ index: 0, routes: [{ name: 'Tab' }] });
    const own = (parent, name) => {
      const guest = guests[parent]?.find((route) => route.endsWith(`/${name}`));
      return parameters[guest ?? `${parent}/${name}`] ?? parameters[name ?? parent];
    };
    const params = inner ? { screen: inner, params: own(screen, inner) } : own(stack, screen);
    main.navigate(stack, screen ? { screen, params } : params);
    await phone.settle();
    phone.alerts.length = 0;
    const [error] = phone.errors.splice(0);
    const faults = [1, 1.5, 2].flatMap((fontScale) => faultsOf(phone.drawn, { ...window, fontScale }));
    if (error) faults.push(error.message ?? error);
    for (const fault of faults) failures.push(`${stack} ${screen ?? ''} ${inner ?? ''}: ${fault}`);
    const shown = (state) => state?.routes.at(-1).state;
    const nested = shown(main.getState());
    return (screen ? shown(nested) : nested)?.routeNames ?? [];
  };
  for (const stack of main.getState().routeNames) {
    for (const screen of await open([stack])) {
      for (const inner of await open([stack, screen])) await open([stack, screen, inner]);
    }
  }
  assert.deepEqual(failures, []);
});
