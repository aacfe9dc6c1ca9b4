/**
 * Adds a manifest entry that names the drawable message_icon, and copies the given picture to the
 * file that defines it. The two names must stay the same, or the Android build can't resolve the
 * resource.
 */
const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

/** Without an icon of its own, Android shows a push message beside a grey square. */
module.exports = function withMessageIcon(config, picture) {
  config = withAndroidManifest(config, (manifest) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults),
      'com.google.firebase.messaging.default_notification_icon',
      '@drawable/message_icon',
      'resource',
    );
    return manifest;
  });
  return withDangerousMod(config, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const drawables = join(platformProjectRoot, 'app/src/main/res/drawable');
      // With recursive, missing parents are made and a folder that already exists is no error.
      mkdirSync(drawables, { recursive: true });
      copyFileSync(join(projectRoot, picture), join(drawables, 'message_icon.png'));
      return project;
    },
  ]);
};
