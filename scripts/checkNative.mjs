// Generates the Android and iOS projects in a temporary folder, so that a wrong plugin or permission
// shows, and checks that they start the app under the name that it is registered with.
import { execSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const folder = mkdtempSync(join(tmpdir(), 'kalvora-native-'));
try {
  for (const path of ['app.config.ts', 'package.json', 'index.ts', 'native', 'src/assets/app']) {
    cpSync(path, join(folder, path), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  execSync('expo prebuild --no-install --platform all', { cwd: folder, stdio: 'inherit' });

  const starters = [
    'android/app/src/main/java/com/kalvora/app/MainActivity.kt',
    'ios/Kalvora/AppDelegate.swift',
  ];
  for (const starter of starters) {
    if (!readFileSync(join(folder, starter), 'utf8').includes('"Kalvora"')) {
      throw new Error(`${starter} does not start the app by its name`);
    }
  }
} finally {
  rmSync(folder, { recursive: true, force: true });
}
