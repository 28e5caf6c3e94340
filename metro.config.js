const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The kit's gallery and the benchmark's empty app are the same entry with another root, so that nothing of
// them reaches the app's bundle.
const otherRoots = { gallery: '@/ui/gallery/AppRoot', bench: '@/bench/AppRoot' };
const otherRoot = otherRoots[process.env.APP_ROOT];
if (otherRoot) {
  config.resolver.resolveRequest = (context, moduleName, platform) =>
    context.resolveRequest(context, moduleName === './AppRoot' ? otherRoot : moduleName, platform);
}

// A module runs when it is first needed, not when the app loads: old phones start sooner.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// The settings are written into the code while it is built: a build must not take over another one's.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
