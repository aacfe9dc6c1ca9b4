import {
  createElement,
  Fragment,
  memo,
  useDeferredValue,
  useState,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import {
  ActivityIndicator,
  FlatList,
  StyleSheet,
  View,
  useWindowDimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { errorText, type Failure } from '../../core/requests/request';
import { useMyColors } from '../../core/theme/Theme';
import { RefreshControl } from '../../platform/RefreshControl';
import { scrolledFromStart } from '../../platform/scrolledFromStart';
import { Boundary } from '../Boundary';
import { CustomButton } from '../buttons/CustomButton';
import { LastInSight } from './LastInSight';
import { Loader } from './Loader';
import { LoadFailed } from './LoadFailed';
import { NoData } from './NoData';
import { PageDots } from './PageDots';

interface Row<Item> {
  item: Item;
  index: number;
}

/** What of a list's looks its caller decides. */
export interface ItemListLooks<Item> {
  ref?: Ref<FlatList<Item>>;
  /** An item that can't be drawn is left out. */
  renderItem?: (row: Row<Item>) => ReactElement | null;
  /** For items that join and leave while the customer uses the others. */
  keyOf?: (item: Item) => string;
  /** Where all are equally high, they can leave their room empty until the phone has time for them. */
  itemHeight?: number;
  /** Scrolls with the items, and stays while they load. */
  header?: ReactElement;
  /** Stands behind the items once they are there. */
  footer?: ReactElement;
  notAnimatedLoading?: boolean;
  showNoData?: boolean;
  horizontal?: boolean;
  numColumns?: number;
  /** A horizontal list stops at whole pages, unless this is false. */
  pagingEnabled?: boolean;
  showPageDots?: boolean;
  /** A horizontal list of one or two items takes the full width of the screen. */
  checkFullWidth?: boolean;
  /** Further pages belong above the first, so their indicator stands there. */
  upPages?: boolean;
  /** The first item stands at the foot, where the list begins. */
  inverted?: boolean;
  alwaysBounceVertical?: boolean;
  alwaysBounceHorizontal?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Of each row of a list with columns. */
  columnWrapperStyle?: StyleProp<ViewStyle>;
  mainViewStyle?: StyleProp<ViewStyle>;
}

interface ItemListProps<Item> extends ItemListLooks<Item> {
  items?: readonly Item[];
  /** The loading view stands in place of the items. */
  loading?: boolean;
  /** Why the last load failed; it shows where there are no items, and in place of a further page. */
  failure?: Failure;
  /** Loads the items again after a failure. */
  reload?: () => void;
  /** Another page follows, which `loadMore` brings. */
  hasMore?: boolean;
  loadMore?: () => void;
  /** What a pull does. */
  onPull?: () => void;
}

/** A list in all its states. Far items are not drawn. */
export function ItemList<Item>({
  ref,
  items = [],
  loading = false,
  failure,
  reload = () => {},
  hasMore = false,
  loadMore,
  onPull,
  renderItem = () => null,
  keyOf,
  itemHeight,
  header,
  footer,
  notAnimatedLoading = false,
  showNoData = true,
  horizontal = false,
  numColumns = 1,
  pagingEnabled = true,
  showPageDots = false,
  checkFullWidth = false,
  upPages = false,
  inverted = false,
  alwaysBounceVertical = false,
  alwaysBounceHorizontal = false,
  style,
  contentContainerStyle,
  columnWrapperStyle,
  mainViewStyle,
}: ItemListProps<Item>) {
  const { width, height } = useWindowDimensions();
  const { refreshColor } = useMyColors();
  const [pageInView, setPageInView] = useState(0);

  const spinner = <ActivityIndicator size="large" color={refreshColor} />;
  const loader = notAnimatedLoading ? spinner : <Loader animationLoader closeOpacity />;
  // Without a header nothing has to outlive the loading.
  if (loading && !header) return <View style={!notAnimatedLoading && { height }}>{loader}</View>;

  const isPaged = horizontal && pagingEnabled;
  const isLarge = numColumns > 1 || !!itemHeight;
  const isFullWidth = checkFullWidth && horizontal && items.length <= 2;
  const { gap, ...contentStyle } = StyleSheet.flatten<ViewStyle>([
    styles.content,
    isFullWidth && { width },
    contentContainerStyle,
  ]);
  // Rows have their distance in them: the platform's list looks for the one at the edge of what it draws,
  // and would begin with the first where it finds none.
  const rowGap = !loading && items.length > 0 ? gap : undefined;
  const moreToCome = hasMore && !loading && (
    <View style={styles.moreToCome}>
      {failure ? (
        <CustomButton opionalButton title={strings('Try again')} onPress={loadMore} />
      ) : (
        spinner
      )}
    </View>
  );
  const last = hasMore && !loading && !failure && loadMore && (
    <LastInSight items={items} loadMore={loadMore} />
  );
  const nothing = failure ? (
    <LoadFailed text={errorText(failure)} onRetry={reload} />
  ) : (
    // On small phones a header leaves no room for more.
    showNoData && <NoData top={!!header} />
  );

  const followPages = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = scrolledFromStart(nativeEvent) / Math.floor(nativeEvent.layoutMeasurement.width);
    setPageInView(Math.floor(page));
  };

  return (
    <View style={[styles.list, mainViewStyle]}>
      <FlatList
        ref={ref}
        // The number of columns can't change while a list lives.
        key={numColumns}
        data={loading ? [] : items}
        renderItem={({ item, index }) => (
          <>
            <Boundary subject={item}>
              <DrawnItem draw={renderItem} item={item} index={index} height={itemHeight} />
            </Boundary>
            {index === items.length - 1 && last}
          </>
        )}
        keyExtractor={(item, index) => keyOf?.(item) ?? String(index)}
        horizontal={horizontal}
        inverted={inverted}
        numColumns={numColumns}
        columnWrapperStyle={numColumns > 1 ? columnWrapperStyle : undefined}
        pagingEnabled={isPaged}
        onScroll={isPaged ? followPages : undefined}
        scrollEventThrottle={50}
        // Few rows at a time keep each frame short on slow phones.
        initialNumToRender={horizontal || isLarge ? 3 : 10}
        maxToRenderPerBatch={1}
        windowSize={isLarge ? 3 : 7}
        // With the usual distance, a fast scroll to the end can leave the last rows undrawn.
        onEndReachedThreshold={0.1}
        ItemSeparatorComponent={
          rowGap ? <View style={{ [horizontal ? 'width' : 'height']: rowGap }} /> : undefined
        }
        ListHeaderComponent={stacked(header, upPages && moreToCome)}
        ListHeaderComponentStyle={{ [horizontal ? 'marginEnd' : 'marginBottom']: rowGap }}
        ListFooterComponent={stacked(!upPages && moreToCome, !loading && footer)}
        ListFooterComponentStyle={{ [horizontal ? 'marginStart' : 'marginTop']: rowGap }}
        ListEmptyComponent={
          loading || showNoData || failure ? (
            <View style={{ width, height: height * (header ? 0.5 : 0.7) }}>
              {loading ? loader : nothing}
              {last}
            </View>
          ) : null
        }
        refreshControl={
          onPull && (
            <RefreshControl
              refreshing={false}
              onRefresh={onPull}
              tintColor={refreshColor}
              colors={[refreshColor!]}
            />
          )
        }
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
        alwaysBounceVertical={alwaysBounceVertical}
        alwaysBounceHorizontal={alwaysBounceHorizontal}
        style={style}
        contentContainerStyle={[contentStyle, !rowGap && { gap }]}
      />
      {showPageDots && <PageDots count={items.length} current={pageInView} />}
    </View>
  );
}

/** Nothing at all where there is nothing: even an empty part of a list keeps its distance. */
const stacked = (...parts: ReactNode[]) =>
  parts.some(Boolean) ? createElement(Fragment, null, ...parts) : null;

interface DrawnItemProps<Item> extends Row<Item> {
  draw: (row: Row<Item>) => ReactElement | null;
  height?: number;
}

/**
 * Inside the boundary, because the drawing itself may fail. Kept by hand: the list draws all its rows
 * again with every few that join them.
 */
const DrawnItem = memo(({ draw, height, ...row }: DrawnItemProps<unknown>) => {
  const isInTime = useDeferredValue(true, !height);
  return isInTime ? draw(row) : <View style={{ height }} />;
}) as <Item>(props: DrawnItemProps<Item>) => ReactNode;

const styles = StyleSheet.create({
  // No higher than its room, so that it scrolls; inside a scrolling page as high as its items.
  list: { flexShrink: 1 },
  content: { minHeight: 100 },
  moreToCome: { height: 77, justifyContent: 'center', borderTopWidth: 1, borderColor: '#CED0CE' },
});
