const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The kit's gallery and the benchmark's empty app are the same entry with another root, so that nothing of
// them reaches the app's bundle.
const otherRoots = { gallery: '@/ui/gallery/AppRoot', bench: '@/bench/AppRoot' };
const otherRoot = otherRoots[process.env.APP_ROOT];
config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (moduleName === './AppRoot' && otherRoot) moduleName = otherRoot;
  if (moduleName === 'react-native-svg' && platform === 'web') moduleName = '@/platform/svg';
  return context.resolveRequest(context, moduleName, platform);
};

// A module runs when it is first needed, not when the app loads: old phones start sooner.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// What late parts share is a script of its own, which the bundler has the page load before everything else. The first
// screen does without it: the page only names it, and `platform/lateParts` loads it with the first late part.
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...graph) => {
  const output = await serialize(...graph);
  const shared = output.artifacts?.find(({ originFilename }) => originFilename?.endsWith('__common.js'));
  if (!shared) return output;
  for (const { metadata } of output.artifacts) {
    metadata.requires = metadata.requires?.filter((name) => name !== shared.filename);
  }
  shared.metadata.isAsync = true;
  const source = `<meta name="shared-part" content="/${shared.filename}">`;
  output.artifacts.push({ type: 'css-external', filename: 'shared-part', metadata: {}, source });
  return output;
};

// The settings are written into the code while it is built: a build must not take over another one's.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
