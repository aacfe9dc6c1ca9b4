import { militaryCodes } from './account/profile';
import type { World } from './world';

/** How to get into the app that talks to this server. */
export function welcome({ customers, passwords }: World) {
  const [customer, ...friends] = customers;
  return `
Sign in with the country UAE, the number ${customer!.mobile} and the password
"${passwords.get(customer!.id)}". Codes that go to phones are printed here.
${friends.map(({ first_name, mobile }) => `${first_name} (${mobile})`).join(' and ')} have the same password.
A retired soldier has the membership number ${militaryCodes[0]}.
`;
}
