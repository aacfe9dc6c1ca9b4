const { withAndroidManifest } = require('expo/config-plugins');

/** The store takes a permission to call for a need, and would hide the app from tablets. */
module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    manifest.modResults.manifest['uses-feature'] = [
      ...(manifest.modResults.manifest['uses-feature'] ?? []),
      { $: { 'android:name': 'android.hardware.telephony', 'android:required': 'false' } },
    ];
    return manifest;
  });
