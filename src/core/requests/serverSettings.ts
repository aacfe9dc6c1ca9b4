import { AppSettings, type SectionPictures } from '../AppSettings';
import { removeStored, writeRecord, writeText } from '../deviceStorage';
import { StorageKeys } from '../StorageKeys';
import { ApiClient, type Reply } from './ApiClient';
import { amount, anything, flag, list, maybe, number, record } from './readers';
import { request, type Done, type Failed, type Succeeded } from './request';
import { currentServer, type Server } from './server';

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

const nameOf = ({ country, kind }: Server) => `${kind} ${country}`;
const isInForce = (server: Server) => nameOf(server) === nameOf(currentServer());

/** Answers on their way. Whoever asks the same server meanwhile gets the same one. */
const awaited = new Map<string, Promise<Reply>>();
/** The server that was last asked because it is in force. */
let entered = '';
/** Amounts have the currency of the server that they come from. */
const currencies = new Map<string, string>();

function ask(server: Server, ...[succeeded, failed]: Done<ServerSettings>) {
  const name = nameOf(server);
  let reply = awaited.get(name);
  if (!reply) {
    const options = server.kind === 'meat' ? ApiClient.ofAccounts() : undefined;
    reply = ApiClient.get('settings', options).finally(() => awaited.delete(name));
    awaited.set(name, reply);
  }
  const take: Succeeded<ServerSettings> = (answer) => {
    apply(server, answer.data);
    succeeded?.(answer);
  };
  return request(reply, ServerSettings, take, failed);
}

/** Asks the server in force for its settings. */
export function loadSettings(failed?: Failed): Promise<unknown> {
  const server = currentServer();
  entered = nameOf(server);
  return ask(server, undefined, (failure) => {
    // Prices would stand there without a currency until the next start.
    setTimeout(() => isInForce(server) && !AppSettings.getCurrency() && loadSettings(), PAUSE);
    failed?.(failure);
  });
}

/** The same once for each server: its section has just been opened. */
export function enterServer() {
  const name = nameOf(currentServer());
  if (name === entered) return;
  AppSettings.setCurrency(currencies.get(name) ?? '');
  loadSettings();
}

/** Asks the meat server, whichever is in force: it alone says whether the country's market is open. */
export const loadMarketStatus = (...done: Done<ServerSettings>) =>
  ask({ ...currentServer(), kind: 'meat' }, ...done);

/** Those of one country are wrong in every other. */
export function forgetSettings() {
  AppSettings.setCurrency('');
  AppSettings.setDarvoStatus(undefined);
  AppSettings.setAllowOTP(true);
  removeStored(StorageKeys.RedeemPoints);
  removeStored(StorageKeys.MultiCartLastDate);
}

function apply(server: Server, settings: ServerSettings) {
  const { currency, allow_otp, section_darvo = 0, latest_date_multi_shop } = settings;
  if (currency) currencies.set(nameOf(server), currency);
  // The market of another country may stand in for its own.
  if (server.kind === 'meat' && server.country === currentServer().country) {
    AppSettings.setDarvoStatus(section_darvo);
  }
  // The rest counts for no other server, and may come too late for its own.
  if (!isInForce(server)) return;
  if (currency) AppSettings.setCurrency(currency);
  if (allow_otp !== undefined) AppSettings.setAllowOTP(allow_otp);
  AppSettings.setAppSectionsImgs(settings);
  writeText(StorageKeys.RedeemPoints, String(settings.redeem_points ?? ''));
  writeRecord(StorageKeys.AuthBanners, settings.banners);
  if (latest_date_multi_shop) {
    writeText(StorageKeys.MultiCartLastDate, String(latest_date_multi_shop));
  }
}
