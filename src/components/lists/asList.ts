import type { Answer } from '../../core/requests/useAnswer';

/** An answer that is a list, for `ItemList`. What is there stays while it is loaded again. */
export const asList = <Item>({ data, loading, failure, reload }: Answer<Item[]>) => ({
  items: data,
  loading: loading && !data,
  failure,
  reload,
  onPull: reload,
});
