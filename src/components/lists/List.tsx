import type { Read } from '../../core/requests/readers';
import { ItemList, type ItemListLooks } from './ItemList';
import { useEndPoint, type PageSource } from './useEndPoint';

interface ListProps<Item> extends PageSource, ItemListLooks<Item> {
  /** These items are shown in place of loaded ones. */
  data?: readonly Item[];
  /** Reads the loaded ones. */
  readItem?: Read<Item>;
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
  /** More items to stand behind the loaded ones, such as a message just sent. */
  addToExistingData?: readonly Item[];
}

/**
 * For a page that knows no more of its items than where they come from: it loads them, page by page, and
 * again on a pull. A page that does something with its items takes `useEndPoint`, `usePages` or
 * `useAnswer`, and shows them in an `ItemList`.
 */
export function List<Item>({
  data,
  readItem,
  refreshing,
  updateFilter,
  onRefreshFinish,
  onRefreshEnd,
  onRefreshList,
  noRefresh = false,
  loadingList = false,
  addToExistingData,
  // The source of the items
  EndPoint,
  APIMethoud,
  APIBody,
  pages: inPages,
  getParamters,
  listDataParamter,
  ...looks
}: ListProps<Item>) {
  const pages = useEndPoint<Item>(
    { EndPoint, APIMethoud, APIBody, pages: inPages, getParamters, listDataParamter },
    {
      readItem,
      refreshing,
      updateFilter,
      added: addToExistingData,
      onRefreshFinish,
      onRefreshEnd,
    },
  );

  return (
    <ItemList
      {...looks}
      {...pages}
      items={data ?? pages.items}
      loading={pages.loading || loadingList}
      onPull={noRefresh ? undefined : (onRefreshList ?? (() => pages.reload({ emptied: true })))}
    />
  );
}
