import { buildSettings } from '../src/core/buildSettings';
import { ApiClient } from '../src/core/requests/ApiClient';
import type { Language } from './answer';
import { startStandIn } from './standIn';

/** A server that the app's own requests ask in a test, signed in as its first customer. */
export async function startForApp(language: Language = 'en') {
  const standIn = await startStandIn();
  const { meatServers: meat, marketServers: market } = buildSettings;
  const sections: Record<string, Record<string, string>> = { meat, market };
  for (const [section, addresses] of Object.entries(sections)) {
    for (const country of Object.keys(addresses)) {
      addresses[country] = `${standIn.url}/${section}/${country}/api/`;
    }
  }
  ApiClient.changeURL(undefined);
  ApiClient.setAppLanguage(language);
  ApiClient.setClientToken(standIn.world.signIn(standIn.world.customers[0]!));
  return standIn;
}
