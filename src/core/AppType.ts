import { heldValue } from './heldValue';

/** The sections of the app. */
export const AppType = {
  KALVA: 'KALVA',
  MINUTES: 'MINUTES',
  MARKET: 'MARKET',
  Auction: 'Auction',
  RIRUV: 'RIRUV',
} as const;
export type AppType = (typeof AppType)[keyof typeof AppType];

const meatSections: (AppType | undefined)[] = [AppType.KALVA, AppType.MINUTES, AppType.RIRUV];

/** The sections that are served together. */
export const isMeatSection = (section?: AppType) => meatSections.includes(section);

/**
 * The section as the palette and the server choice read it: unset until this run has chosen one,
 * while the store's `appType` still holds that of the last run.
 */
export const currentAppType = heldValue<AppType | undefined>(undefined);

/** For what the market draws differently beyond its palette. */
export const useIsMarket = () => currentAppType.useValue() === AppType.MARKET;
