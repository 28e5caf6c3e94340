import { ask } from '@/app/ask';
import { openRoute } from '@/app/navigation';
import { useBusy } from '@/app/useBusy';
import { useEnrolInCity } from '@/app/useEnrolInCity';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { CodeEntry } from '@/ui/CodeEntry';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';

/** Joins the account to the health service of a municipality by the code that it hands out. */
export function SuperCityQrModal() {
  const enrolInCity = useEnrolInCity();
  const [isBusy, run] = useBusy();

  const enrol = (code: string) =>
    run(
      async () => {
        await enrolInCity(code);
        await ask(
          IMLocalized('txt_super_city_subscribe_success_tittle'),
          IMLocalized('txt_super_city_subscribe_success_message'),
          [{ text: IMLocalized('txt_close') }],
        );
      },
      () => openRoute('SuperCityApproveModal'),
    );
  return (
    <Screen header={<FloatingHeader back statusBarColor="white" />}>
      <CodeEntry
        texts={{
          description: IMLocalized('txt_pleaseEneterQR'),
          label: 'ID',
          register: IMLocalized('txt_register'),
        }}
        hasRefresh
        onScanned={(code) => code && enrol(code)}
        onInputText={(code) => (code ? enrol(code) : showAlert('IDを入力してください'))}
        isLoading={isBusy}
      />
    </Screen>
  );
}
