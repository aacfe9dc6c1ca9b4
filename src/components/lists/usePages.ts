import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { ApiClient, type ApiResponse, type Fields } from '../../core/ApiClient';
import { anything, list, type Read } from '../../core/readers';
import { request, type Failure } from '../../core/request';

export interface PageSource {
  /** The path of the request. Without it nothing is asked. */
  EndPoint?: string;
  APIMethoud?: 'GET' | 'POST';
  /** The fields of a POST. */
  APIBody?: Fields;
  /** The end point answers in pages. */
  pages?: boolean;
  /** Added to the path of a GET, with its leading "&". */
  getParamters?: string;
  /** The field of the answer's data that holds the items, when the data is not the list itself. */
  listDataParamter?: string;
}

interface PageOptions<Item> {
  /** Makes the items of what was sent. */
  readItem?: Read<Item>;
  refreshing?: boolean;
  updateFilter?: boolean;
  /** A new list of items joins the loaded ones. */
  added?: readonly Item[];
  onRefreshFinish?: (data: any) => void;
  onRefreshEnd?: () => void;
}

const ask = (source: PageSource, page: number) => {
  const { EndPoint, APIMethoud = 'GET', APIBody, pages, getParamters = '' } = source;
  const path = pages ? `${EndPoint}?page=${page}` : `${EndPoint}`;
  return APIMethoud === 'GET' ? ApiClient.get(path + getParamters) : ApiClient.post(path, APIBody);
};

const itemsOf = ({ data }: ApiResponse, field?: string): unknown =>
  field ? (data as Fields | null)?.[field] : data;

const none: readonly never[] = [];

/** The items of an end point: all of the first page, and each further page when it is asked for. */
export function usePages<Item>(
  source: PageSource,
  {
    readItem = anything as Read<Item>,
    refreshing = false,
    updateFilter = false,
    added = none,
    onRefreshFinish,
    onRefreshEnd,
  }: PageOptions<Item>,
) {
  const [items, setItems] = useState<Item[]>([]);
  const [loading, setLoading] = useState(!!source.EndPoint);
  const [hasMore, setHasMore] = useState(false);
  const [failure, setFailure] = useState<Failure>();
  const [taken, setTaken] = useState<readonly Item[]>(none);
  const lastPage = useRef(0);
  /** The reload that counts: answers to older ones, and to their further pages, are dropped. */
  const reloads = useRef(0);
  const asking = useRef(false);

  if (added !== taken) {
    setTaken(added);
    setItems([...items, ...added]);
  }

  async function load(page: number) {
    const reload = reloads.current;
    asking.current = true;
    setFailure(undefined);
    let refusal: Failure = {};
    const answer = await request(ask(source, page), anything, undefined, (why) => (refusal = why));
    if (reload !== reloads.current) return;

    asking.current = false;
    setLoading(false);
    if (!answer || !take(answer, page)) setFailure(refusal);
    onRefreshEnd?.();
  }

  function take(answer: ApiResponse, page: number) {
    const sent = itemsOf(answer, source.listDataParamter) ?? (page === 1 ? [] : undefined);
    if (!Array.isArray(sent)) {
      console.warn(`${source.EndPoint}: page ${page} holds no list`);
      return false;
    }
    const loaded = list(readItem)(sent);
    setItems((held) => (page === 1 ? loaded : [...held, ...loaded]));
    setHasMore(!!source.pages && page < Number(answer.meta?.last_page ?? 0));
    lastPage.current = page;
    onRefreshFinish?.(answer.data);
    return true;
  }

  function reload({ emptied = false } = {}) {
    if (!source.EndPoint) return;
    reloads.current += 1;
    if (emptied) setItems([]);
    setLoading(true);
    load(1);
  }

  const loadMore = () => {
    if (hasMore && !asking.current) load(lastPage.current + 1);
  };

  const sought = JSON.stringify(source);
  const onChange = useEffectEvent(reload);
  const before = useRef({ sought: '', refreshing: false, updateFilter: false });
  useEffect(() => {
    const { current: last } = before;
    before.current = { sought, refreshing, updateFilter };
    const raised = (refreshing && !last.refreshing) || (updateFilter && !last.updateFilter);
    const isOther = sought !== last.sought;
    if (raised || isOther) onChange({ emptied: isOther });
  }, [sought, refreshing, updateFilter]);

  return { items, loading, failure, hasMore, reload, loadMore };
}
