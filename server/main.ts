import { startStandIn } from './standIn';

async function main() {
  const site = 'dist';
  const port = Number(process.env.PORT ?? 8080);
  // Another program may hold the usual port.
  const standIn = await startStandIn({ port, site }).catch(() => startStandIn({ site }));
  console.log(`\nKalvora is running: ${standIn.url}\n`);
}

main();
