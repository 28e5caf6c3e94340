const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The kit's gallery is the same entry with another root, so that nothing of it reaches the app's bundle.
if (process.env.APP_ROOT === 'gallery') {
  config.resolver.resolveRequest = (context, moduleName, platform) =>
    context.resolveRequest(
      context,
      moduleName === '@/app/AppRoot' ? '@/ui/gallery/AppRoot' : moduleName,
      platform,
    );
}

module.exports = config;
