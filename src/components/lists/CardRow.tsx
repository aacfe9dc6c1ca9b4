/*
 * Puts an optional title row above a horizontal `ItemList`. The title row is also the one place
 * that `onPressAll` is handed to, so without a title there is no way to open all.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { BackIcon } from '../buttons/BackIcon';
import { SectionTitle } from '../headers/SectionTitle';
import { Text } from '../Text';
import { ItemList } from './ItemList';

interface CardRowProps<Item> {
  title?: string;
  /** Opens all of them. */
  onPressAll?: () => void;
  data: Item[];
  renderItem: (item: Item) => ReactElement;
}

/** Cards side by side under a title; nothing at all without cards. */
export function CardRow<Item>({ title, onPressAll, data, renderItem }: CardRowProps<Item>) {
  // Has to come before the list, which would otherwise show its own view for no data under the
  // title.
  if (!data.length) return null;

  const all = onPressAll && (
    <>
      <Text style={styles.all}>{strings('All')}</Text>
      <BackIcon />
    </>
  );

  return (
    <>
      {!!title && (
        <SectionTitle
          title={title}
          titleStyle={styles.title}
          end={all}
          onPress={onPressAll}
          style={styles.header}
        />
      )}
      <ItemList
        horizontal
        pagingEnabled={false}
        items={data}
        renderItem={({ item }) => renderItem(item)}
        contentContainerStyle={styles.cards}
      />
    </>
  );
}

/**
 * `ItemList` takes the `gap` out of `cards` and puts it between the items as separators 16 wide;
 * the padding stays on the content.
 */
const styles = StyleSheet.create({
  header: { marginVertical: 8, marginHorizontal: 16 },
  title: { fontFamily: myfonts.Medium, color: '#171717' },
  all: { ...textStyles.text, color: '#404040' },
  cards: { gap: 16, paddingVertical: 5, paddingHorizontal: 16 },
});
