import { strings } from '../../core/localisation/Localization';
import { showError } from '../../core/messages';

export interface SearchOptions<Item> {
  data?: readonly Item[];
  /** Part of the text to be found, letter for letter; the empty text finds everything. */
  searchTxt?: string;
  /** Orders by price, highest first, in place of lowest first. */
  sortByPriceUp?: boolean;
  /** Chooses by number in place of the text; below 0 everything. */
  searchById?: number;
  /** The field that is compared. */
  keyOfSearch?: string;
  showNoResultMessage?: boolean;
  /** An empty result is handed over too. */
  autoComplete?: boolean;
}

type Fields = Record<string, unknown>;

/** Searches a list that is already here and orders what it finds by price. */
export function searchInData<Item extends object>(
  { data = [], showNoResultMessage = true, autoComplete = false, ...sought }: SearchOptions<Item>,
  onResult: (found: Item[]) => void,
) {
  const direction = sought.sortByPriceUp ? -1 : 1;
  const found = data
    .filter((item) => matches(item as Fields, sought))
    .sort((a, b) => direction * (price(a as Fields) - price(b as Fields)));

  if (autoComplete || found.length > 0) onResult(found);
  else if (showNoResultMessage) showError(strings('There are no results for this search'));
}

function matches(
  item: Fields,
  { searchTxt = '', searchById, keyOfSearch = 'name' }: SearchOptions<unknown>,
) {
  const field = item[keyOfSearch];
  if (searchById) return searchById < 0 || Number(field) === searchById;
  return searchTxt === '' || (field != null && String(field).includes(searchTxt));
}

/** Without one it is 0, so that lists without prices keep their order. */
const price = (item: Fields) => parseFloat(String(item.price)) || 0;
