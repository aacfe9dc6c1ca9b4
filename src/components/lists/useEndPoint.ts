import { useEffect, useEffectEvent, useRef } from 'react';

import { ApiClient, type ApiResponse, type Fields } from '../../core/requests/ApiClient';
import { anything, list, type Read } from '../../core/requests/readers';
import { request, type Failed } from '../../core/requests/request';
import { usePages, type Page } from './usePages';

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

interface EndPointOptions<Item> {
  /** Makes the items of what was sent. */
  readItem?: Read<Item>;
  refreshing?: boolean;
  updateFilter?: boolean;
  keyOf?: (item: Item) => string;
  /** A new list of items joins the loaded ones. */
  added?: readonly Item[];
  onRefreshFinish?: (data: any) => void;
  onRefreshEnd?: () => void;
}

interface AnswerPage<Item> extends Page<Item> {
  data: unknown;
}

const ask = (source: PageSource, page: number) => {
  const { EndPoint, APIMethoud = 'GET', APIBody, pages, getParamters = '' } = source;
  const path = pages ? `${EndPoint}?page=${page}` : `${EndPoint}`;
  return APIMethoud === 'GET' ? ApiClient.get(path + getParamters) : ApiClient.post(path, APIBody);
};

const itemsOf = ({ data }: ApiResponse, field?: string): unknown =>
  field ? (data as Fields | null)?.[field] : data;

/** The items of an end point, as the inputs of List describe it. */
export function useEndPoint<Item>(
  source: PageSource,
  {
    readItem = anything as Read<Item>,
    refreshing = false,
    updateFilter = false,
    keyOf,
    added,
    onRefreshFinish,
    onRefreshEnd,
  }: EndPointOptions<Item>,
) {
  async function askPage(page: number, failed: Failed): Promise<AnswerPage<Item> | undefined> {
    const answer = await request(ask(source, page), anything, undefined, failed);
    if (!answer) return undefined;
    const sent = itemsOf(answer, source.listDataParamter) ?? (page === 1 ? [] : undefined);
    if (!Array.isArray(sent)) {
      console.warn(`${source.EndPoint}: page ${page} holds no list`);
      return undefined;
    }
    // Whatever the server promises, nothing comes behind an empty page.
    const isPromised = page < Number(answer.meta?.last_page ?? 0);
    const hasMore = !!source.pages && sent.length > 0 && isPromised;
    return { items: list(readItem)(sent), hasMore, data: answer.data };
  }

  const pages = usePages<Item, AnswerPage<Item>>(source, source.EndPoint ? askPage : undefined, {
    keyOf,
    onLoad: ({ data }) => onRefreshFinish?.(data),
    onEnd: onRefreshEnd,
  });

  const question = JSON.stringify(source);
  const before = useRef({ question, refreshing, updateFilter });
  const onRaise = useEffectEvent(pages.reload);
  useEffect(() => {
    const { current: last } = before;
    before.current = { question, refreshing, updateFilter };
    const isRaised = (refreshing && !last.refreshing) || (updateFilter && !last.updateFilter);
    // Another question has loaded by itself.
    if (isRaised && question === last.question) onRaise();
  }, [question, refreshing, updateFilter]);

  const onAdd = useEffectEvent(pages.add);
  useEffect(() => {
    if (added) onAdd(added);
  }, [added]);

  return pages;
}
