import { openRoute, type ScreenProps } from '@/app/navigation';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { DepartmentList } from './DepartmentList';
import { useDepartmentChoice } from './useDepartmentChoice';

/** What a department consists of. A deeper level takes the place of the list shown. */
export function SubDesignationSelectScreen({ route }: ScreenProps<'SubDesignationSelectScreen'>) {
  const { data: departments, code } = route.params;
  const choice = useDepartmentChoice(code);
  if (!choice.hasOwner) return null;
  return (
    <Screen header={<TitleHeader back>{choice.texts.txtDesignationHeader}</TitleHeader>}>
      <DepartmentList
        departments={departments}
        choice={choice}
        onOpen={(data) => openRoute('SubDesignationSelectScreen', { data, code })}
      />
    </Screen>
  );
}
