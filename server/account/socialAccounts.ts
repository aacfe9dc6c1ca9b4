/*
 * Serves a small HTML page for each sign-in service, where a click on a button posts one of the
 * sample accounts to the window that opened the page. The same list is exported, but the page does
 * not send its entries as they are: each gets a token that names the service.
 */
import { Router } from 'express';

import type { SocialAccount } from '../../src/platform/SocialAccount';

/** Whom the browser can sign in as in place of the outside services. */
export const socialAccounts: (SocialAccount & { first_name: string; email: string })[] = [
  {
    token: 'token-salem',
    id: '1001',
    email: 'salem@example.com',
    first_name: 'Salem',
    last_name: 'Al Marri',
  },
  {
    token: 'token-mona',
    id: '1002',
    email: 'mona@example.com',
    first_name: 'Mona',
    last_name: 'Al Balushi',
  },
];

const services: Record<string, string | undefined> = {
  google: 'Google',
  facebook: 'Facebook',
  apple: 'Apple',
};

export const socialPages = Router();

/** A page in a window of its own. The app that has opened it gets the chosen account and closes it. */
socialPages.get('/:service', (request, response) => {
  const { service } = request.params;
  const name = services[service];
  if (!name) return void response.sendStatus(404);

  // The spread comes first so that the new token replaces the listed one: under /google it begins
  // with "google-". Only apple gets a credential, a JSON text with the account's id. For the
  // others it is undefined, which JSON.stringify leaves out.
  const answers = socialAccounts.map((account) => ({
    title: `${account.first_name} ${account.last_name}`,
    account: {
      ...account,
      token: `${service}-${account.token}`,
      credential: service === 'apple' ? JSON.stringify({ user: account.id }) : undefined,
    },
  }));
  // Refuse posts null, while Cancel below closes the window and posts nothing. The attribute
  // stands in single quotes because the JSON is full of double ones, so no account text may hold
  // an apostrophe.
  const buttons = [...answers, { title: 'Refuse', account: null }].map(
    ({ title, account }) =>
      `<button onclick='opener.postMessage(${JSON.stringify(account)}, "*")'>${title}</button>`,
  );
  response.send(`<!doctype html>
<html lang="en">
  <head>
    <meta name="viewport" content="width=device-width" />
    <title>${name}</title>
    <style>
      body { display: grid; gap: 12px; padding: 24px; font: 16px sans-serif }
      button { padding: 16px; font: inherit }
    </style>
  </head>
  <body>
    <h1>${name}: sample accounts</h1>
    ${buttons.join('\n    ')}
    <button onclick="window.close()">Cancel</button>
  </body>
</html>`);
});
