import { openSheet } from '../../core/routing/sheets';
import { dispatch } from '../../core/store/appStore';
import { SessionActionTypes } from '../../core/store/SessionActionTypes';

/** Shows the menu over the current screen; useMenuRouting opens what is chosen there. */
export function useOpenMenu() {
  return async () => {
    const item = await openSheet('menu-sheet');
    if (item) dispatch({ type: SessionActionTypes.UPDATE_SELECTED_MENU_ITEM, item: item.id });
  };
}
