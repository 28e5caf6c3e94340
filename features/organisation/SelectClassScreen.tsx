import { openRoute } from '@/app/navigation';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { NameList } from './NameList';

/** The grades of the school. Whoever turns back has changed nothing: a grade is taken over with its class alone. */
export const SelectClassScreen = () => (
  <Screen header={<TitleHeader back>選択してください</TitleHeader>}>
    <NameList
      items={useSchoolDept().state.schoolData?.departments}
      nameOf={({ dept_name }) => dept_name}
      onPress={(grade) => openRoute('Member/SelectClassGradeScreen', { grade })}
    />
  </Screen>
);
