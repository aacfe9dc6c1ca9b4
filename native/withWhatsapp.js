const { withAndroidManifest } = require('expo/config-plugins');

/** Android tells an app of those others only that it names. */
module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const intent = {
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'whatsapp' } }],
    };
    manifest.modResults.manifest.queries.push({ intent: [intent] });
    return manifest;
  });
