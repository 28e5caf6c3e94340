import { IMLocalized } from '@/i18n/IMLocalized';
import { BottomFixedButton } from '@/ui/BottomFixedButton';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';
import { SearchConditionForm } from '@/ui/SearchConditionForm';
import { SearchConditionScroll } from '@/ui/SearchConditionScroll';

interface Props {
  description: string;
  /** The route's own, which the box changes */
  keyword?: string;
  onSearch: () => void;
}

/** Takes the word to search for. */
export function KeywordPage({ description, keyword, onSearch }: Props) {
  return (
    <Screen header={<FloatingHeader back />} background="gray6">
      <SearchConditionScroll>
        <SearchConditionForm
          title={IMLocalized('txt_searchConditionSelector')}
          description={description}
          conditionFields={[{ fieldType: 'keyword', value: keyword }]}
        />
      </SearchConditionScroll>
      <BottomFixedButton size="xl" onPress={onSearch}>
        {IMLocalized('txt_search')}
      </BottomFixedButton>
    </Screen>
  );
}
