import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { useSelectors } from '@/app/stores/selectors';
import { useIsChanged } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { SelectorField } from '@/ui/SelectorField';
import { HistoryPage } from './HistoryPage';
import { entryOf, stored } from './records';
import { useHistory } from './useHistory';

const histories = [
  '現在から1年以内',
  '1年以上3年以内',
  '3年以上5年以内',
  '5年以上10年以内',
  '10年以上20年以内',
  '20年以上',
  '過去に吸っていた',
].flatMap(stored);

const numbers = [
  '1本から3本',
  '3本から6本',
  '6本から10本',
  '10本から20本',
  '20本から30本',
  '30本以上',
].flatMap(stored);

/** How often, how long and how much the member smokes. */
export function AddSmokeSelectScreen({ route }: ScreenProps<'Member/AddSmokeSelectScreen'>) {
  const { isEdit } = route.params;
  const { state } = useSelectors();
  const { setSmoking } = useHistory();
  const frequency = entryOf(state.cigarette, route.params.cigarette);
  const history = entryOf(histories, route.params.smoking_history);
  const number = entryOf(numbers, route.params.number_to_smoke_in_day);

  const chosen = [frequency, history, number].map((items) => items.at(0)?.label);

  const save = () => {
    const [smoking_frequency, smoking_history, number_to_smoke_in_day] = chosen;
    if (!smoking_frequency || !smoking_history || !number_to_smoke_in_day) {
      return showAlert(IMLocalized('txt_app_name'), IMLocalized('error_require_field'));
    }
    setSmoking({ smoking_frequency, smoking_history, number_to_smoke_in_day });
    openRoute('Member/ProfileMedicalHistory');
  };

  const remove = () => {
    setSmoking();
    goBack();
  };

  return (
    <HistoryPage
      title={IMLocalized(isEdit ? 'txt_header_edit_smoke' : 'txt_header_add_smoke')}
      isChanged={useIsChanged(chosen)}
      onSave={save}
      deletion={
        isEdit && {
          label: IMLocalized('txt_delete_smoke'),
          question: '喫煙歴を削除してもよろしいですか ',
          run: remove,
        }
      }
    >
      <SelectorField
        label="頻度"
        mode="single"
        paramKey="cigarette"
        items={state.cigarette}
        value={frequency}
      />
      <SelectorField
        label="喫煙歴"
        mode="single"
        paramKey="smoking_history"
        items={histories}
        value={history}
      />
      <SelectorField
        label="1日に吸う本数"
        mode="single"
        paramKey="number_to_smoke_in_day"
        items={numbers}
        value={number}
      />
    </HistoryPage>
  );
}
