import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Named } from '@/api/rails/patientModel';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { usePages } from '@/app/usePages';
import { BottomButtonBar } from '@/ui/BottomButtonBar';
import { buttonRoom } from '@/ui/buttonBar';
import { ChoiceItem } from '@/ui/ChoiceItem';
import { Divider } from '@/ui/Divider';
import { PagedList } from '@/ui/PagedList';
import { Screen } from '@/ui/Screen';
import { SearchInput } from '@/ui/SearchInput';
import { primaryTheme } from '@/ui/theme';
import { TitleHeader } from '@/ui/TitleHeader';

interface Props {
  title: string;
  search: (
    token: string | undefined,
    text: string,
    page: number,
  ) => Promise<{ rows: Named[]; next_page?: number }>;
  /** One choice in place of several */
  single?: boolean;
  initial?: readonly Named[];
  /** Gets all that is chosen, also what the present search doesn't show. */
  onChoose: (chosen: Named[]) => void;
}

/** Finds entries of one of the service's lists by their names. */
export function CataloguePage({ title, search, single = false, initial = [], onChoose }: Props) {
  const { tempPatient: member } = useSchoolDept().state;
  const { token } = useAuth().state;
  const [text, setText] = useState('');
  const [chosen, setChosen] = useState(initial);
  const pages = usePages(
    text,
    [],
    async (text, page) => {
      const { rows, next_page = 0 } = await search(token, text, page);
      return { rows, next_page };
    },
    showRequestError,
  );

  const toggle = (item: Named) => {
    if (single) return setChosen([item]);
    const others = chosen.filter(({ id }) => id !== item.id);
    setChosen(others.length < chosen.length ? others : [...chosen, item]);
  };
  return (
    <Screen
      header={
        <TitleHeader back member={member}>
          {title}
        </TitleHeader>
      }
    >
      <PagedList
        pages={pages}
        empty="検索した情報は見つかりませんでした。"
        extraData={chosen}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <>
            <ChoiceItem
              single={single}
              isChosen={chosen.some(({ id }) => id === item.id)}
              onPress={() => toggle(item)}
            >
              {item.name}
            </ChoiceItem>
            <Divider />
          </>
        )}
        ListHeaderComponent={
          <View style={styles.search}>
            <SearchInput placeholder="検索" onChangeText={setText} />
          </View>
        }
        onEndReachedThreshold={0.01}
        style={styles.list}
      />
      <BottomButtonBar
        color="red"
        isActive
        animationEnabled={!chosen.length}
        onPress={() => onChoose([...chosen])}
      >
        選択を完了する
      </BottomButtonBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  search: { marginVertical: 16 },
  // The button's rounded corners lie over its end.
  list: { marginBottom: buttonRoom.m - primaryTheme.cornerRadius.m },
});
