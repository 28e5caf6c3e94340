import { tavroRailsApi } from '@/api/rails';
import { returnToRoute, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePages } from '@/app/usePages';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { RecordPages } from '../RecordPages';
import { useCheckLanguage } from '../useCheckLanguage';
import { TemperatureRecordRow } from './TemperatureRecordRow';
import { temperatureTexts } from './texts';

/** Every temperature of one member. */
export function BodyTemperatureSeeMoreRecord({
  route,
}: ScreenProps<'MedicalRecord/BodyTemperatureSeeMoreRecord'>) {
  const texts = useScreenTexts(temperatureTexts);
  const { token } = useAuth().state;
  const language = useCheckLanguage();
  const pages = usePages({ token, ...route.params }, ['check'], async ({ token, patientId }, page) => {
    const { temperatures } = tavroRailsApi;
    const reply = await temperatures.getTemperatures(token, page, patientId, language);
    const { result = [], next_page } = accepted(reply);
    return { rows: result, next_page };
  });

  return (
    <Screen
      background="gray6"
      inlineHeader
      header={
        <TitleHeader back={() => returnToRoute('MedicalRecord/BodyTemperatureRecord')}>
          {texts.wholeHistory}
        </TitleHeader>
      }
    >
      <RecordPages
        pages={pages}
        empty="体温チェックの記録がありません。"
        renderRow={(entry) => <TemperatureRecordRow entry={entry} {...route.params} />}
      />
    </Screen>
  );
}
