// Makes a fresh clone ready to run: installs the packages, and a browser when tests need one.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const run = (command) => execSync(command, { stdio: 'inherit' });

function stop(reason) {
  console.error(reason);
  process.exit(1);
}

const OLDEST = '20.19.4';
/**
 * Compares runs of digits as numbers, so 20.9.0 counts as older than 20.19.4, which plain text
 * order would get wrong.
 */
const isOlder = process.versions.node.localeCompare(OLDEST, 'en', { numeric: true }) < 0;
if (isOlder) stop(`Kalvora needs Node ${OLDEST} or newer. This is ${process.versions.node}.`);

const lock = readFileSync('package-lock.json', 'utf8');
const installedLock = 'node_modules/.installed-lock.json';
// Installs only if the lockfile differs from the copy kept at the last install. npm ci empties
// node_modules, so the copy is written afterwards, and a failed install leaves none to skip by.
if (!existsSync(installedLock) || readFileSync(installedLock, 'utf8') !== lock) {
  try {
    run('npm ci --no-audit --no-fund');
  } catch {
    stop('The packages could not be installed. Is there a connection to the npm registry?');
  }
  writeFileSync(installedLock, lock);
}

if (process.argv.includes('--browser')) {
  const { findChromium } = await import('./chromium.mjs');
  if (!findChromium()) {
    console.log('No Chromium found: installing the one of the system’s packages.');
    // Root gets no sudo. Windows has no getuid, hence the optional call.
    const root = process.getuid?.() === 0 ? '' : 'sudo ';
    run(`${root}apt-get update`);
    run(`${root}apt-get install --yes --no-install-recommends chromium-headless-shell`);
  }
}
