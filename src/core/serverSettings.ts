import { ApiClient } from './ApiClient';
import { AppSettings, type SectionPictures } from './AppSettings';
import { removeStored, writeRecord, writeText } from './deviceStorage';
import { amount, anything, flag, list, maybe, number, record } from './readers';
import { request, type Failed } from './request';
import { currentServer } from './server';
import { StorageKeys } from './StorageKeys';

/** The answer of "settings". */
interface ServerSettings extends SectionPictures {
  currency?: string;
  allow_otp?: boolean;
  section_darvo?: number;
  redeem_points?: number | string;
  banners: unknown[];
  latest_date_multi_shop?: number;
}
const ServerSettings = record<ServerSettings>({
  allow_otp: maybe(flag),
  section_darvo: number,
  redeem_points: amount,
  banners: list(anything),
  latest_date_multi_shop: number,
});

const PAUSE = 10_000;

const serverName = () => Object.values(currentServer()).join();

/** The server that was last asked. */
let asked = '';
/** Amounts have the currency of the server that they come from. */
const currencies = new Map<string, string>();

/** Asks the server in force for its settings. Too late an answer counts for no other one. */
export function loadSettings(failed?: Failed): Promise<unknown> {
  const server = serverName();
  asked = server;
  const isHere = () => serverName() === server;
  return request(
    ApiClient.get('settings'),
    ServerSettings,
    ({ data }) => {
      if (isHere()) apply(data);
    },
    (failure) => {
      // Prices would stand there without a currency until the next start.
      setTimeout(() => isHere() && !AppSettings.getCurrency() && loadSettings(), PAUSE);
      failed?.(failure);
    },
  );
}

/** The same once for each server: its section has just been opened. */
export function enterServer() {
  if (serverName() === asked) return;
  AppSettings.setCurrency(currencies.get(serverName()) ?? '');
  loadSettings();
}

/** Those of one country are wrong in every other. */
export function forgetSettings() {
  AppSettings.setCurrency('');
  AppSettings.setDarvoStatus(undefined);
  AppSettings.setAllowOTP(true);
  removeStored(StorageKeys.RedeemPoints);
  removeStored(StorageKeys.MultiCartLastDate);
}

function apply(settings: ServerSettings) {
  const { currency, allow_otp, section_darvo, latest_date_multi_shop } = settings;
  if (currency) {
    AppSettings.setCurrency(currency);
    currencies.set(serverName(), currency);
  }
  // The market of another country may stand in for its own.
  const isOpen = currentServer().kind === 'meat' ? section_darvo : undefined;
  AppSettings.setDarvoStatus(isOpen ?? AppSettings.getDarvoStatus() ?? 0);
  if (allow_otp !== undefined) AppSettings.setAllowOTP(allow_otp);
  AppSettings.setAppSectionsImgs(settings);
  writeText(StorageKeys.RedeemPoints, String(settings.redeem_points ?? ''));
  writeRecord(StorageKeys.AuthBanners, settings.banners);
  if (latest_date_multi_shop) {
    writeText(StorageKeys.MultiCartLastDate, String(latest_date_multi_shop));
  }
}
