const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** The generated projects start a root called "main"; ours is registered under the app's own name. */
function startWith(name, contents, pattern) {
  if (!pattern.test(contents))
    throw new Error(`No place to put the name of the root in ${pattern}`);
  return contents.replace(pattern, `$1"${name}"`);
}

module.exports = function withRegisteredName(config, name) {
  config = withMainActivity(config, (activity) => {
    const { modResults } = activity;
    modResults.contents = startWith(
      name,
      modResults.contents,
      /(getMainComponentName\(\): String = )"main"/,
    );
    return activity;
  });
  return withAppDelegate(config, (delegate) => {
    const { modResults } = delegate;
    modResults.contents = startWith(name, modResults.contents, /(withModuleName: )"main"/);
    return delegate;
  });
};
