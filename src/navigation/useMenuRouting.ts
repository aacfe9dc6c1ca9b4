import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { dispatch, useAppSelector } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import type { MenuTargets } from './routes/menu';

/**
 * Opens what was chosen in the menu sheet. The home stacks do it, because they are there as long as
 * their tab bar.
 */
export function useMenuRouting(targets: MenuTargets) {
  const navigation = useNavigation();
  const chosen = useAppSelector(({ session }) => session.selectedMenuItem);

  const open = useEffectEvent((item: number) => {
    const target = targets[item];
    if (target?.resets) {
      const { UPDATE_NOTIFICATIONS_COUNT } = SessionActionTypes;
      dispatch({ type: UPDATE_NOTIFICATIONS_COUNT, countType: target.resets, count: 0 });
    }
    if (target?.screen) {
      navigation.dispatch(CommonActions.navigate(target.tab, { screen: target.screen }));
    } else if (target) {
      navigation.dispatch(CommonActions.navigate(target.tab));
      const tab = navigation.getState()?.routes.find(({ name }) => name === target.tab);
      const stack = tab?.state?.key;
      // Back like the button of the tab: pages that would be missed ask first. A source would be taken for
      // a page that the stack no longer holds.
      const back = { ...StackActions.popToTop(), target: stack, source: undefined };
      if (stack) navigation.dispatch(back);
    }
    dispatch({ type: SessionActionTypes.UPDATE_SELECTED_MENU_ITEM });
  });

  useEffect(() => {
    if (chosen) open(chosen);
  }, [chosen]);
}
