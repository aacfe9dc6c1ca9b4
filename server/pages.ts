/** One page of a list. Those after the last are empty. */
export function pageOf<Entry>(list: Entry[], page: unknown, size: number) {
  const current_page = Math.max(1, Math.trunc(Number(page)) || 1);
  const last_page = Math.max(1, Math.ceil(list.length / size));
  const entries = list.slice((current_page - 1) * size, current_page * size);
  return { entries, meta: { current_page, last_page } };
}
