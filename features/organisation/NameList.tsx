import { Fragment } from 'react';
import { Divider } from '@/ui/Divider';
import { HeroPage } from '@/ui/HeroPage';
import { PressableRow } from '@/ui/PressableRow';
import { ThemedText } from '@/ui/ThemedText';

interface Props<Item> {
  items?: readonly Item[];
  nameOf: (item: Item) => string;
  onPress: (item: Item) => void;
}

/** A page of names to choose from. */
export const NameList = <Item,>({ items = [], nameOf, onPress }: Props<Item>) => (
  <HeroPage>
    {items.map((item, index) => (
      <Fragment key={index}>
        <PressableRow onPress={() => onPress(item)}>
          <ThemedText weight="bold">{nameOf(item)}</ThemedText>
        </PressableRow>
        <Divider />
      </Fragment>
    ))}
  </HeroPage>
);
