/*
 * Loads shops page by page for a department and the selected address, and lists them under an
 * arched header. usePages gets the values that the result depends on together with the function
 * that asks for one page, and its result feeds the list directly. Pressing a card opens the shop's
 * page and hands on the shop and the is_thirty_min flag from the route.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ImageBackButton } from '../components/buttons/ImageBackButton';
import { SectionHeader } from '../components/headers/SectionHeader';
import { ItemList } from '../components/lists/ItemList';
import { usePages } from '../components/lists/usePages';
import { useSelectedAddress } from '../core/AppSettings';
import type { Failed } from '../core/requests/request';
import { useWhileHere } from '../core/requests/server';
import type { ScreenProps } from '../core/routing/routes';
import { screenWidth } from '../core/theme/sizing';
import { ThirtyMinApi } from '../home/ThirtyMinApi';
import { ArchedHeader } from './ArchedHeader';
import { MarketCard } from './MarketCard';
import type { Shop } from './records';
import { shopsTitle } from './shopsTitle';

/** All shops of one kind that deliver to the address in force within 30 minutes. */
export function CategoryPage({ route, navigation }: ScreenProps<'CategoryPage'>) {
  const { department, is_thirty_min = 0 } = route.params;
  const name = useWhileHere(department.name);
  const { top } = useSafeAreaInsets();
  // Without a selected address all three are undefined, and the missing id then keeps usePages
  // from getting a function to ask with.
  const { id, lat, lng } = useSelectedAddress() ?? {};

  // Gives undefined when no answer came, which is distinct from an empty page that ends the list.
  const askPage = async (page: number, failed: Failed) => {
    const address = { id, lat, lng };
    const answer = await ThirtyMinApi.getCategoryData(
      department.id,
      page,
      address,
      undefined,
      failed,
    );
    if (!answer) return undefined;
    const { data: items, meta } = answer;
    // Number() lets the counters arrive as text: "2" of "3" is not the last page, "3" of "3" is.
    // Without meta both become NaN, the comparison is false, and only an empty page ends the list.
    const isLast = Number(meta?.current_page) >= Number(meta?.last_page);
    return { items, hasMore: items.length > 0 && !isLast };
  };
  // The list names everything that askPage takes from the render, so a value added to the request
  // belongs here too.
  const shops = usePages<Shop>([department.id, id, lat, lng], id ? askPage : undefined);

  return (
    <View style={styles.page}>
      <View style={[styles.back, { top: top + 12 }]}>
        <ImageBackButton navigation={navigation} />
      </View>
      <ItemList
        {...shops}
        header={
          <View style={{ paddingTop: top }}>
            <ArchedHeader />
            {shops.items.length > 0 && (
              <SectionHeader title={shopsTitle({ ...department, name })} style={styles.title} />
            )}
          </View>
        }
        renderItem={({ item }) => (
          <MarketCard
            shop={item}
            onPress={() =>
              navigation.navigate('RestaurantPage', { restaurant: item, is_thirty_min })
            }
            style={[styles.card, !item.thirty_min_available && styles.closed]}
          />
        )}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

/**
 * The back button is positioned over the list and stays put while the header scrolls. A closed
 * shop is only dimmed and can still be opened.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F3F3F3' },
  back: { zIndex: 1, position: 'absolute', start: 16 },
  title: { marginTop: 16, marginHorizontal: 16 },
  content: { gap: 16, paddingBottom: 40 },
  card: { width: screenWidth - 32, minHeight: 0, alignSelf: 'center' },
  closed: { opacity: 0.5 },
});
