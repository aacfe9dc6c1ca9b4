import axios, { type AxiosError } from 'axios';
import { md5 } from 'js-md5';

import { AppConstants } from '../AppConstants';
import { AppType, isMeatSection } from '../AppType';
import { buildSettings } from '../buildSettings';
import { countryRules } from '../countries';

/** The server's JSON body. */
export interface ApiResponse<T = unknown> {
  /** The outcome as the server states it; 200 is success. */
  status?: number;
  data: T;
  msg?: string;
  message?: string;
  meta?: { current_page?: number | string; last_page?: number | string };
  /** Comes with the carts. */
  global_payment_methods?: { tabby?: boolean | number };
}

export interface ApiError {
  message: string;
  /** Absent when the server did not answer. */
  response?: { status: number; data?: Partial<ApiResponse> };
}

/** A request never throws at its caller: a failure is a reply that holds only `error`. */
export type Reply =
  | { status: number; data: ApiResponse; error?: undefined }
  | { status?: undefined; data?: undefined; error: ApiError };

export type Fields = Record<string, unknown>;

const http = axios.create({ timeout: 160000 });
const headers = http.defaults.headers.common;

let signOut = () => {};

export interface Options {
  /** For this request only; null leaves one out. */
  headers?: Record<string, string | null>;
  baseURL?: string;
  /** In milliseconds. */
  timeout?: number;
}

async function send(
  method: 'GET' | 'POST',
  path: string,
  fields?: Fields,
  options?: Options,
): Promise<Reply> {
  const session = headers['Authorization'];
  const server = options?.baseURL ?? http.defaults.baseURL;
  try {
    const { status, data } = await http.request<ApiResponse>({
      method,
      url: path,
      data: fields,
      ...options,
    });
    return { status, data };
  } catch (error) {
    const { message, response } = error as AxiosError<Partial<ApiResponse>>;
    console.warn(`${method} ${path}: ${response?.status ?? 'no answer'}, ${message}`);
    // What the server says of an older session is no news of the present one.
    const isOfOlderSession = session && session !== headers['Authorization'];
    // That of another section or country may not know the customer.
    const knowsCustomer = [http.defaults.baseURL, accounts.baseURL].includes(server);
    if (response?.status === 401 && !isOfOlderSession && knowsCustomer) signOut();
    return {
      error: { message, response: response && { status: response.status, data: response.data } },
    };
  }
}

/** The sections still to come have no server. */
function serverOf(countryId?: number, section: AppType = AppType.KALVA) {
  const { meatServer, marketServer } = countryRules(countryId);
  if (isMeatSection(section)) return buildSettings.meatServers[meatServer];
  return section === AppType.MARKET ? buildSettings.marketServers[marketServer] : undefined;
}

const setHeader = (name: string) => (value: string) => {
  headers[name] = value;
};
const getHeader = (name: string) => () => headers[name] as string | undefined;
const removeHeader = (name: string) => () => {
  delete headers[name];
};

/** Ids are compared with those of records, so they are numbers on this side. */
const setId = (name: string) => (id?: number) => {
  if (id == null) delete headers[name];
  else headers[name] = String(id);
};
const getId = (name: string) => () =>
  headers[name] === undefined ? undefined : Number(headers[name]);

/** Customers have one account for all sections of a country, which its meat server keeps. */
let accounts: Options = { baseURL: serverOf() };

/** The one client of the app's own server, which follows the country and the section. */
export const ApiClient = {
  get: (path: string, options?: Options) => send('GET', path, undefined, options),
  post: (path: string, fields: Fields = {}, options?: Options) =>
    send('POST', path, fields, options),

  changeURL(countryId: number | undefined, section?: AppType) {
    http.defaults.baseURL = serverOf(countryId, section) ?? http.defaults.baseURL;
    accounts = { baseURL: serverOf(countryId) };
  },
  getURL: () => http.defaults.baseURL,

  setClientToken(token: string) {
    headers['Authorization'] = `Bearer ${token}`;
    headers['Version'] = AppConstants.APP_VERSION;
    headers['App-Version'] = AppConstants.APP_VERSION;
    headers['Content-Type'] = 'application/x-www-form-urlencoded';
  },
  getAuthorization: getHeader('Authorization'),
  setAppLanguage: setHeader('lang'),
  /** Proves to the server that a request about this phone number comes from the app. */
  setOTPToken: (mobile: string) => setHeader('otp-token')(otpToken(mobile)),

  setBranchId: setId('branch-id'),
  getBranchId: getId('branch-id'),
  removeBranchId: removeHeader('branch-id'),
  setEmirateId: setId('emirate-id'),
  getEmirateId: getId('emirate-id'),
  removeEmirateId: removeHeader('emirate-id'),
  setRegionId: setId('region-id'),
  getRegionId: getId('region-id'),
  removeRegionId: removeHeader('region-id'),

  /** The options of a request to another country, which must not hear of places in this one. */
  elsewhere: (countryId: number, section?: AppType): Options => ({
    baseURL: serverOf(countryId, section),
    headers: { 'branch-id': null, 'emirate-id': null, 'region-id': null },
  }),

  /** The options of a request about somebody whom another branch serves. */
  atBranch: (branchId?: number): Options | undefined =>
    branchId === undefined ? undefined : { headers: { 'branch-id': String(branchId) } },

  /** The options of a request about signing in. */
  ofAccounts: () => accounts,

  /** The options of a request that carries files. A video takes long where the signal is weak. */
  withFiles: {
    headers: { 'Content-Type': 'multipart/form-data' },
    timeout: 900_000,
  } satisfies Options,

  /** What an answer with status 401 starts, beside the failure that its caller gets. */
  onUnauthorized(handler: () => void) {
    signOut = handler;
  },
};

export const otpToken = (mobile: string) => md5(mobile + buildSettings.oneTimeCodeSuffix);
