// Makes a fresh clone ready to run: installs the packages, and a browser when tests need one.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const run = (command) => execSync(command, { stdio: 'inherit' });

const lock = readFileSync('package-lock.json', 'utf8');
const installedLock = 'node_modules/.installed-lock.json';
if (!existsSync(installedLock) || readFileSync(installedLock, 'utf8') !== lock) {
  run('npm ci --no-audit --no-fund');
  writeFileSync(installedLock, lock);
}

if (process.argv.includes('--browser')) {
  const { findChromium } = await import('./chromium.mjs');
  if (!findChromium()) {
    console.log('No Chromium found: installing the one of the system’s packages.');
    const root = process.getuid?.() === 0 ? '' : 'sudo ';
    run(`${root}apt-get update`);
    run(`${root}apt-get install --yes --no-install-recommends chromium-headless-shell`);
  }
}
