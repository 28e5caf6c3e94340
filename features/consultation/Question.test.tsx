import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import { PointerEventsCheckLevel, userEvent as events } from '@testing-library/user-event';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { goBack, navigationRef, openRoute } from '@/app/navigation';
import { AuthContext } from '@/app/stores/auth';
import { ConsultationProvider, useConsultation, type ConsultationAction } from '@/app/stores/consultation';
import { setLookup } from '@/i18n/IMLocalized';
import { AlertHost } from '@/platform/alert';
import { device } from '@/platform/device';
import { localService } from '@/service/localService';
import { Question } from './Question';
import type { QuestionParams } from './useQuestionnaire';

const service = localService();
// These taps don't wait until a new card takes them.
const userEvent = events.setup({ pointerEventsCheck: PointerEventsCheckLevel.Never });
const Stack = createStackNavigator<Record<string, object | undefined>>();

beforeAll(() => {
  device.localeTag = 'ja-JP';
  setLookup(false);
});

let store: ReturnType<typeof useConsultation>;
let token: string;
const patient = toConsultationPatient({ id: 101 });

/** Stands where the flows start. */
async function openApp() {
  ({ token } = await service.signIn());
  const Home = () => {
    store = useConsultation();
    return null;
  };
  const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;
  const Consultation = () => (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="Question" component={Question as ComponentType} />
      <Stack.Screen name="DiseaseSelect" component={Elsewhere as ComponentType} />
      <Stack.Screen name="PointCashier" component={Elsewhere as ComponentType} />
    </Stack.Navigator>
  );
  render(
    <AuthContext value={{ state: { initialized: true, token }, dispatch: () => {} }}>
      <ConsultationProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Stack.Screen name="Home" component={Home} />
            <Stack.Screen name="Consultation" component={Consultation} />
            <Stack.Screen name="MedicalRecord" component={Elsewhere as ComponentType} />
          </Stack.Navigator>
        </NavigationContainer>
        <AlertHost />
      </ConsultationProvider>
    </AuthContext>,
  );
}

function ask(actions: ConsultationAction[], params: QuestionParams = {}) {
  act(() => {
    store.dispatch({ type: 'SELECTED_PATIENT', patient });
    actions.forEach(store.dispatch);
  });
  act(() => openRoute('Consultation/Question', params));
}

/** Taps the last one, which stands on the open card. */
async function tap(name: string) {
  await userEvent.click((await screen.findAllByText(name)).at(-1)!);
}
const edit = (card: number) => userEvent.click(screen.getAllByLabelText('編集')[card]!);
const write = async (text: string) =>
  userEvent.type((await screen.findAllByLabelText('その他コメントはこちら'))[0]!, text);

test('the free consultation is answered, changed and handed to checkout without a request', async () => {
  await openApp();
  ask([{ type: 'UPDATE_PARENT_DISEASE_ID', id: 224 }]);
  await write('頭が痛い');
  await tap('OK');
  await tap('スキップ');
  await tap('おすすめの市販薬');
  await tap('OK');
  await edit(0);
  await write('。熱もある');
  await tap('OK');
  expect(store.state.questions.map((entry) => entry?.answer)).toMatchObject([
    { id: 1, freeText: '頭が痛い。熱もある', choices: [], images: [] },
    { id: 2, freeText: '', choices: [], images: [] },
    { id: 3, freeText: '', choices: [{ id: 1, title: 'おすすめの市販薬' }] },
  ]);
  await tap('この内容で相談する');
  await screen.findByText('PointCashier');
  expect(await service.requests('/questions')).toEqual([]);
});

test('leaving by the system back key takes no answer into the next consultation', async () => {
  await openApp();
  ask([{ type: 'UPDATE_PARENT_DISEASE_ID', id: 224 }]);
  await tap('スキップ');
  act(goBack);
  ask([{ type: 'UPDATE_PARENT_DISEASE_ID', id: 301 }]);
  await screen.findByText('熱はいつからありますか？');
  expect([store.state.answers, store.state.questions]).toEqual([[], []]);
  expect(store.state.diseaseId).toBe(301);
});

test('many skipped questions are confirmed before checkout', async () => {
  await openApp();
  ask([{ type: 'UPDATE_PARENT_DISEASE_ID', id: 302 }]);
  for (let answered = 0; answered < 5; answered++) await tap('スキップ');
  await tap('この内容で相談する');
  await screen.findByText(/問診情報が少ないため/);
  await tap('戻る');
  expect(screen.queryByText('PointCashier')).toBeNull();
  await tap('この内容で相談する');
  await tap('はい');
  await screen.findByText('PointCashier');
});

test('an earlier consultation comes back with its answers, and a question it did not answer stays open', async () => {
  await openApp();
  const { data } = await tavroRailsApi.consultation.singleConsultation(601, token);
  const [first, , ...rest] = data.result!.consultations_question_answers!;
  const questionSet = [first!, ...rest.map((entry) => ({ ...entry, comment: '夜に悪くなる' }))];
  ask([{ type: 'UPDATE_PARENT_DISEASE_ID', id: 2108, screenName: 'AskAgain' }], { questionSet });
  await screen.findByText('この内容で相談する');
  expect(screen.getByText(first!.answer_text)).toBeTruthy();
  expect(screen.getAllByText('夜に悪くなる')).toHaveLength(rest.length);
  expect(store.state.answers[1]).toBeUndefined();
});

test('a body part without questions leads back to the conditions', async () => {
  await openApp();
  ask([{ type: 'UPDATE_PARENT_DISEASE_ID', id: 1 }]);
  await screen.findByText('対応する問診がありません');
  await tap('OK');
  await screen.findByText('DiseaseSelect');
});

test('questions that could not be loaded are loaded again in place', async () => {
  await service.fail({ path: '/questions', times: 3, status: 500, body: { message: '混み合っています。' } });
  await openApp();
  ask([{ type: 'UPDATE_PARENT_DISEASE_ID', id: 301 }]);
  await screen.findByText('混み合っています。');
  await tap('再読み込み');
  await screen.findByText('熱はいつからありますか？');
});

test('the temperature check goes on as the condition says, also when that is changed', async () => {
  await openApp();
  ask([{ type: 'UPDATE_DISEASE_TYPE', diseaseType: 'BodyTemperatureCheck' }]);
  await screen.findByText('1/4');
  await tap('体温');
  await tap('回答する');
  await tap('OK');
  await tap('OK');
  await tap('少し調子が悪い');
  await tap('OK');
  await screen.findByText('4/5');
  await tap('せき');
  await tap('OK');
  await edit(2);
  await tap('元気');
  await userEvent.click(screen.getAllByText('OK')[0]!);
  await tap('回答を送信する');
  await screen.findByText('MedicalRecord');
  const [request] = await service.requests('/submit_temperatures');
  const sent = (request?.body as { temp_answers_attributes: { answer_id: number[] }[] })
    .temp_answers_attributes;
  expect(sent.map(({ answer_id }) => answer_id)).toEqual([[21], [expect.any(Number)], [136]]);
});

test('a temperature that is corrected along with the condition stays when other questions follow', async () => {
  await openApp();
  ask([{ type: 'UPDATE_DISEASE_TYPE', diseaseType: 'BodyTemperatureCheck' }]);
  for (const name of ['体温', '回答する', 'OK', 'OK', '元気', 'OK']) await tap(name);
  await edit(0);
  await userEvent.click(screen.getAllByText('体温')[0]!);
  await userEvent.type(await screen.findByRole('slider'), '{ArrowDown}');
  await waitFor(() => expect(screen.getByRole('slider').getAttribute('aria-valuetext')).toContain('36.1'));
  await tap('回答する');
  await edit(1);
  await tap('調子が悪い');
  await tap('回答を送信する');
  await screen.findByText('4/5');
  expect(store.state.answers[0]?.choices[0]?.title).toContain('36.1');
});

test('whoever leaves while a check is being sent stays where they went', async () => {
  const { postTemperature } = tavroRailsApi.temperatures;
  let letThrough = () => {};
  const gate = new Promise<void>((resolve) => (letThrough = resolve));
  jest
    .spyOn(tavroRailsApi.temperatures, 'postTemperature')
    .mockImplementation((...call) => gate.then(() => postTemperature(...call)));
  await openApp();
  ask([{ type: 'UPDATE_DISEASE_TYPE', diseaseType: 'BodyTemperatureCheck' }]);
  for (const name of ['体温', '回答する', 'OK', 'OK', '元気', 'OK', '回答を送信する']) await tap(name);
  // The first one waits for the outcome.
  act(goBack);
  act(goBack);
  await tap('離れる');
  letThrough();
  await waitFor(async () => expect(await service.requests('/submit_temperatures')).toHaveLength(1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  expect(store.state.patient).toBeDefined();
});
