import { useState, type ReactElement, type Ref } from 'react';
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
import type { Read } from '../../core/readers';
import { errorText } from '../../core/request';
import { useMyColors } from '../../core/theme/Theme';
import { RefreshControl } from '../../platform/RefreshControl';
import { scrolledFromStart } from '../../platform/scrolledFromStart';
import { Boundary } from '../Boundary';
import { CustomButton } from '../buttons/CustomButton';
import { Loader } from './Loader';
import { LoadFailed } from './LoadFailed';
import { NoData } from './NoData';
import { PageDots } from './PageDots';
import { usePages, type PageSource } from './usePages';

interface Row<Item> {
  item: Item;
  index: number;
}

interface ListProps<Item> extends PageSource {
  ref?: Ref<FlatList<Item>>;
  /** These items are shown in place of loaded ones. */
  data?: readonly Item[];
  /** Reads the loaded ones. */
  readItem?: Read<Item>;
  /** An item that can't be drawn is left out. */
  renderItem?: (row: Row<Item>) => ReactElement | null;
  /** Raising it loads page 1 again, and so does raising `updateFilter`; lower both in `onRefreshEnd`. */
  refreshing?: boolean;
  updateFilter?: boolean;
  /** Gets the whole data of every page that was loaded. */
  onRefreshFinish?: (data: any) => void;
  /** Called after every load, failed ones too. */
  onRefreshEnd?: () => void;
  /** What a pull does instead of loading the list again. */
  onRefreshList?: () => void;
  noRefresh?: boolean;
  /** The caller's own loading: the loading view stands in place of the list. */
  loadingList?: boolean;
  notAnimatedLoading?: boolean;
  showNoData?: boolean;
  horizontal?: boolean;
  numColumns?: number;
  /** A horizontal list stops at whole pages, unless this is false. */
  pagingEnabled?: boolean;
  showPageDots?: boolean;
  /** A horizontal list of one or two items takes the full width of the screen. */
  checkFullWidth?: boolean;
  /** More items to stand behind the loaded ones, such as a message just sent. */
  addToExistingData?: readonly Item[];
  /** Further pages belong above the first, so their indicator stands there. */
  upPages?: boolean;
  alwaysBounceVertical?: boolean;
  alwaysBounceHorizontal?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  mainViewStyle?: StyleProp<ViewStyle>;
}

/** The list of every screen. It shows items that it is given, or loads them itself from an end point. */
export function List<Item>({
  ref,
  data,
  readItem,
  renderItem = () => null,
  refreshing,
  updateFilter,
  onRefreshFinish,
  onRefreshEnd,
  onRefreshList,
  noRefresh = false,
  loadingList = false,
  notAnimatedLoading = false,
  showNoData = true,
  horizontal = false,
  numColumns = 1,
  pagingEnabled = true,
  showPageDots = false,
  checkFullWidth = false,
  addToExistingData,
  upPages = false,
  alwaysBounceVertical = false,
  alwaysBounceHorizontal = false,
  style,
  contentContainerStyle,
  mainViewStyle,
  ...source
}: ListProps<Item>) {
  const { width, height } = useWindowDimensions();
  const { refreshColor } = useMyColors();
  const [pageInView, setPageInView] = useState(0);
  const pages = usePages<Item>(source, {
    readItem,
    refreshing,
    updateFilter,
    added: addToExistingData,
    onRefreshFinish,
    onRefreshEnd,
  });

  if (pages.loading || loadingList) {
    return notAnimatedLoading ? (
      <ActivityIndicator size="large" color={refreshColor} />
    ) : (
      <View style={{ height }}>
        <Loader animationLoader closeOpacity />
      </View>
    );
  }

  const items = data ?? pages.items;
  const isPaged = horizontal && pagingEnabled;
  const isFullWidth = checkFullWidth && horizontal && items.length <= 2;
  const moreToCome = pages.hasMore ? (
    <View style={styles.moreToCome}>
      {pages.failure ? (
        <CustomButton opionalButton title={strings('Try again')} onPress={pages.loadMore} />
      ) : (
        <ActivityIndicator size="large" color={refreshColor} />
      )}
    </View>
  ) : null;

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
        data={items}
        renderItem={({ item, index }) => (
          <Boundary subject={item}>
            <DrawnItem draw={renderItem} item={item} index={index} />
          </Boundary>
        )}
        keyExtractor={(_, index) => String(index)}
        horizontal={horizontal}
        numColumns={numColumns}
        pagingEnabled={isPaged}
        onScroll={isPaged ? followPages : undefined}
        // Few rows at a time keep each frame short on slow phones.
        initialNumToRender={horizontal ? 3 : 10}
        maxToRenderPerBatch={3}
        windowSize={7}
        onEndReached={pages.loadMore}
        onEndReachedThreshold={0.1}
        ListHeaderComponent={upPages ? moreToCome : null}
        ListFooterComponent={upPages ? null : moreToCome}
        ListEmptyComponent={
          showNoData ? (
            <View style={{ width, height: height * 0.7 }}>
              {pages.failure ? (
                <LoadFailed text={errorText(pages.failure)} onRetry={pages.reload} />
              ) : (
                <NoData />
              )}
            </View>
          ) : null
        }
        refreshControl={
          noRefresh ? undefined : (
            <RefreshControl
              refreshing={false}
              onRefresh={onRefreshList ?? (() => pages.reload({ emptied: true }))}
              tintColor={refreshColor}
              colors={[refreshColor!]}
            />
          )
        }
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
        alwaysBounceVertical={alwaysBounceVertical}
        alwaysBounceHorizontal={alwaysBounceHorizontal}
        style={style}
        contentContainerStyle={[styles.content, isFullWidth && { width }, contentContainerStyle]}
      />
      {showPageDots && <PageDots count={items.length} current={pageInView} />}
    </View>
  );
}

type DrawnItemProps<Item> = Row<Item> & { draw: (row: Row<Item>) => ReactElement | null };

/** Inside the boundary, because the drawing itself may fail. */
const DrawnItem = <Item,>({ draw, ...row }: DrawnItemProps<Item>) => draw(row);

const styles = StyleSheet.create({
  // No higher than its room, so that it scrolls; inside a scrolling page as high as its items.
  list: { flexShrink: 1 },
  content: { minHeight: 100 },
  // Of one height, because a list that changes its length asks for more by itself.
  moreToCome: { height: 77, justifyContent: 'center', borderTopWidth: 1, borderColor: '#CED0CE' },
});
