import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { useSelectors } from '@/app/stores/selectors';
import { useIsChanged } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { SelectorField } from '@/ui/SelectorField';
import { HistoryPage } from './HistoryPage';
import { entryOf, listed, newId, withRecord } from './records';
import { useHistory } from './useHistory';

/** What the member drinks, how often and how much. */
export function AddDrinkingSelectScreen({ route }: ScreenProps<'Member/AddDrinkingSelectScreen'>) {
  const { isEdit, id } = route.params;
  const { state } = useSelectors();
  const { drinking, setDrinking } = useHistory();
  const frequency = entryOf(state.frequency, route.params.frequency);
  const kind = entryOf(state.alcohoType, route.params.alcohol_type);
  const quantities = quantitiesOf(kind.at(0)?.label);
  // Kept in the parameters, so that it shows again once its kind of drink is back.
  const quantity = listed(quantities, route.params.quantity);

  function quantitiesOf(drink?: string) {
    if (!drink) return [];
    if (drink === 'ビール') return state.quantity_2;
    return drink === '日本酒' || drink === '焼酎' ? state.quantity_3 : state.quantity_1;
  }

  const chosen = [frequency, kind, quantity].map((items) => items.at(0)?.label);

  const save = () => {
    const [drinking_frequency, alcohol_type, amount] = chosen;
    if (!drinking_frequency || !alcohol_type || !amount) {
      return showAlert(IMLocalized('txt_app_name'), IMLocalized('error_require_field'));
    }
    const record = { id: id || newId(drinking), drinking_frequency, alcohol_type, quantity: amount };
    setDrinking(withRecord(drinking, record));
    openRoute('Member/ProfileMedicalHistory');
  };

  const remove = () => {
    setDrinking(drinking.filter((record) => record.id !== id));
    goBack();
  };

  return (
    <HistoryPage
      title={IMLocalized(isEdit ? 'txt_header_edit_drink' : 'txt_header_add_drink')}
      isChanged={useIsChanged(chosen)}
      onSave={save}
      deletion={
        isEdit && {
          label: IMLocalized('txt_delete_alcohol'),
          question: '飲酒歴を削除してもよろしいですか ',
          run: remove,
        }
      }
    >
      <SelectorField
        label="頻度"
        mode="single"
        paramKey="frequency"
        items={state.frequency}
        value={frequency}
      />
      <SelectorField
        label="種類"
        mode="single"
        paramKey="alcohol_type"
        items={state.alcohoType}
        value={kind}
      />
      <SelectorField label="量" mode="single" paramKey="quantity" items={quantities} value={quantity} />
    </HistoryPage>
  );
}
