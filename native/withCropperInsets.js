const { AndroidConfig, withAndroidManifest, withAndroidStyles } = require('expo/config-plugins');

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/** Android draws an app behind the system's bars, where nobody could press the picture cropper's buttons. */
module.exports = function withCropperInsets(config) {
  config = withAndroidStyles(config, (styles) => {
    styles.modResults.resources.style.push({
      $: { name: 'CropperTheme', parent: 'Theme.AppCompat.Light.NoActionBar' },
      item: [{ $: { name: 'android:fitsSystemWindows' }, _: 'true' }],
    });
    return styles;
  });
  return withAndroidManifest(config, (manifest) => {
    manifest.modResults = ensureToolsAvailable(manifest.modResults);
    getMainApplicationOrThrow(manifest.modResults).activity.push({
      $: {
        'android:name': 'com.yalantis.ucrop.UCropActivity',
        'android:theme': '@style/CropperTheme',
        // The library's manifest gives it another.
        'tools:replace': 'android:theme',
      },
    });
    return manifest;
  });
};
