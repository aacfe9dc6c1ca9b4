import { dispatch, useAppSelector } from '../core/store/appStore';
import type { Banner } from './records';

/** Each section remembers for itself that its pop-up has been seen in this run of the app. */
const flags = {
  meat: { seen: 'popupBannerStatus', type: 'UPDATE_POPUP_BANNER' },
  market: { seen: 'popupBannerStatusDarvo', type: 'UPDATE_POPUP_BANNER_DARVO' },
} as const;

/** The banners that open over a home, until they are closed for the first time. */
export function usePopup(section: keyof typeof flags, banners: Banner[] = []) {
  const { seen, type } = flags[section];
  const wasSeen = useAppSelector(({ session }) => session[seen]);

  return {
    banners: wasSeen ? [] : banners.filter(({ place }) => place === 'pop_up'),
    close: () => dispatch({ type, status: true }),
  };
}
