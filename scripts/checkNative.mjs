// Generates the Android and iOS projects in a temporary folder, so that a wrong plugin shows, and checks
// that they start the app under the name that it is registered with, send no order twice and ask customers
// for no more than the app needs, in its own words.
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
  const read = (path) => readFileSync(join(folder, path), 'utf8');
  for (const starter of starters) {
    if (!read(starter).includes('"Kalvora"')) {
      throw new Error(`${starter} does not start the app by its name`);
    }
  }
  if (!read('android/app/src/main/java/com/kalvora/app/MainApplication.kt').includes('SentOnce')) {
    throw new Error('the Android app may send an order twice');
  }
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  if (!/SYSTEM_ALERT_WINDOW" tools:node="remove"/.test(manifest)) {
    throw new Error('the Android app asks to draw over other apps');
  }
  if (!/geo\.API_KEY" android:value="[^"]/.test(manifest)) {
    throw new Error('the Android app would end at its first map');
  }
  if (!/telephony" android:required="false"/.test(manifest)) {
    throw new Error('tablets without a telephone can’t install the Android app');
  }
  const [question] = read('ios/Kalvora/Info.plist').match(/Allow \$\(PRODUCT_NAME\).*/) ?? [];
  if (question) throw new Error(`the iOS app asks in a library's words: ${question}`);
} finally {
  rmSync(folder, { recursive: true, force: true });
}
