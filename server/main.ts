/*
 * Starts the server on PORT, or 8080 if unset, and prints its address.
 */
import { startStandIn } from './standIn';
import { welcome } from './welcome';

async function main() {
  const options = { site: 'dist', tell: console.log };
  const port = Number(process.env.PORT ?? 8080);
  // The second try names no port, so the address must come from standIn.url.
  const standIn = await startStandIn({ ...options, port }).catch(() => {
    console.log(`\nAnother program has port ${port}, where phones look for this server.`);
    return startStandIn(options);
  });
  console.log(`\nKalvora is running: ${standIn.url}\n${welcome(standIn.world)}`);
}

main();
