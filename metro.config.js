const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// The settings are written into the code, so code bundled with other settings can't be used again.
config.cacheVersion = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort()
  .join();

// Libraries that keep their own code for React Native are lighter with it in a browser, too.
config.resolver.unstable_conditionsByPlatform.web.push('react-native');

// A finished build never runs these: a former way to follow gestures, and a check of versions.
const neverRun = /\/web_hammer\/|\/validate-worklets-version$/;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && !context.dev && neverRun.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// Told so, a browser compiles a script in one go, which starts the app sooner than function by function.
const { customSerializer } = config.serializer;
config.serializer.customSerializer = async (entry, before, graph, options) => {
  const built = await customSerializer(entry, before, graph, options);
  // Phones get theirs compiled.
  const artifacts = graph.transformOptions.platform === 'web' ? built.artifacts : undefined;
  for (const artifact of artifacts ?? []) {
    if (artifact.type === 'js') {
      artifact.source = `//# allFunctionsCalledOnLoad\n${artifact.source}`;
    }
  }
  return built;
};

// With hot reload, too, the app and the server it talks to lie behind one address.
config.server.enhanceMiddleware = (metro) => {
  const load = (module) => require('tsx/cjs/api').require(module, __filename);
  const { createStandIn } = load('./server/standIn.ts');
  const { welcome } = load('./server/welcome.ts');
  const { app, world } = createStandIn({ tell: console.log });
  console.log(welcome(world));
  app.use(metro);
  return app;
};

module.exports = config;
