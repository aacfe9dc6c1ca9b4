import { militaryCodes } from './account/profile';
import { startStandIn } from './standIn';

async function main() {
  const options = { site: 'dist', tell: console.log };
  const port = Number(process.env.PORT ?? 8080);
  // Another program may hold the usual port.
  const standIn = await startStandIn({ ...options, port }).catch(() => startStandIn(options));

  const [customer, ...friends] = standIn.world.customers;
  console.log(`
Kalvora is running: ${standIn.url}

Sign in with the country UAE, the number ${customer!.mobile} and the password
"${standIn.world.passwords.get(customer!.id)}". Codes that go to phones are printed here.
${friends.map(({ first_name, mobile }) => `${first_name} (${mobile})`).join(' and ')} have the same password.
A retired soldier has the membership number ${militaryCodes[0]}.
`);
}

main();
