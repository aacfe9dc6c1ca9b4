/**
 * Edits the generated Android activity and iOS delegate as text, so that both start the root
 * component by the given name.
 */
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** The generated projects start a root called "main"; ours is registered under the app's own name. */
function put(contents, pattern, replacement) {
  // A replace without a match would return the text unchanged, and the wrong name would show only
  // when the app starts.
  if (!pattern.test(contents))
    throw new Error(`No place to put the name of the root in ${pattern}`);
  return contents.replace(pattern, replacement);
}

module.exports = function withRegisteredName(config, name) {
  config = withMainActivity(config, (activity) => {
    const { modResults } = activity;
    modResults.contents = put(
      modResults.contents,
      /(getMainComponentName\(\): String = )"main"/,
      `$1"${name}"`,
    );
    return activity;
  });
  return withAppDelegate(config, (delegate) => {
    const { modResults } = delegate;
    // $& keeps the matched class line; the property goes beneath it.
    modResults.contents = put(
      modResults.contents,
      /class AppDelegate: .*ExpoReactNativeFactoryProvider \{\n/,
      `$&  let reactNativeFactoryModuleName = "${name}"\n`,
    );
    return delegate;
  });
};
