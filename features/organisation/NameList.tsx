import { Fragment, type ComponentProps } from 'react';
import { Divider } from '@/ui/Divider';
import { HeroPage } from '@/ui/HeroPage';
import { Loading } from '@/ui/Loading';
import { PressableRow } from '@/ui/PressableRow';
import { ThemedText } from '@/ui/ThemedText';

interface Props<Item> {
  /** None until they are loaded */
  items?: readonly Item[];
  loading?: ComponentProps<typeof Loading>;
  nameOf: (item: Item) => string;
  onPress: (item: Item) => void;
}

/** A page of names to choose from. */
export const NameList = <Item,>({ items, loading, nameOf, onPress }: Props<Item>) => (
  <HeroPage>
    {!items && loading && <Loading {...loading} />}
    {items?.map((item, index) => (
      <Fragment key={index}>
        <PressableRow onPress={() => onPress(item)}>
          <ThemedText weight="bold">{nameOf(item)}</ThemedText>
        </PressableRow>
        <Divider />
      </Fragment>
    ))}
  </HeroPage>
);
