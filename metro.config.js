const { existsSync, readdirSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// Node.js 20, which Debian 13 has, lacks what Metro's progress bar asks for.
Promise.withResolvers ??= () => {
  let resolve, reject;
  const promise = new Promise((...both) => ([resolve, reject] = both));
  return { promise, resolve, reject };
};

const config = getDefaultConfig(__dirname);

// The kit's gallery and the benchmark's empty app are the same entry with another root, so that nothing of
// them reaches the app's bundle.
const otherRoots = { gallery: '@/ui/gallery/AppRoot', bench: '@/bench/AppRoot' };
const otherRoot = otherRoots[process.env.APP_ROOT];
// What a browser does by itself, or does sooner another way.
const ownVariants = {
  'react-native-svg': join(__dirname, 'platform/svg'),
  'react-native-screens': join(__dirname, 'platform/screens'),
};
// What would bring code into the first script that no screen uses: animated lists, and the navigator's way to all of
// React Native, for one part that phones no longer have.
const unused = ['./components/AnimatedFlatList', './components/AnimatedSectionList', '../InteractionManager'];
config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (moduleName === './AppRoot' && otherRoot) moduleName = otherRoot;
  if (platform === 'web' && unused.includes(moduleName)) return { type: 'empty' };
  if (platform === 'web') moduleName = ownVariants[moduleName] ?? moduleName;
  return context.resolveRequest(context, moduleName, platform);
};

// A developer's bundle takes in each file here whose name begins with ".env", and can't read this one.
config.resolver.blockList = [config.resolver.blockList, /[\\/]\.env\.release\.local$/].flat();

// A module runs when it is first needed, not when the app loads: old phones start sooner. But a browser loads the way to
// a doctor and the inbox while the home is at rest: there all of it runs at once, and no tap waits for it.
const openedNext = ['features/consultation', 'features/inbox', 'ui/answers', 'ui/members'].flatMap((folder) =>
  readdirSync(join(__dirname, folder)).map((file) => [join(__dirname, folder, file), true]),
);
config.transformer.getTransformOptions = async (_, { platform }) => ({
  transform: { inlineRequires: platform === 'web' ? { blockList: Object.fromEntries(openedNext) } : true },
});

const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (entry, modules, graph, options) => {
  if (graph.transformOptions.platform === 'web') graph.dependencies.forEach(sharpenPicture);
  const output = await serialize(entry, modules, graph, options);
  if (output.artifacts && graph.transformOptions.platform === 'web') {
    keepSharedPartBack(output.artifacts);
    // The benchmark's empty app stays as Expo makes it: ours is measured by it.
    if (process.env.APP_ROOT !== 'bench') compileAhead(output.artifacts);
  }
  return output;
};

/** Has the browser load the picture drawn for its display, as phones do: Expo names the coarsest alone. */
function sharpenPicture({ path, output }) {
  if (!path.endsWith('.png') || !existsSync(path.replace('.png', '@3x.png'))) return;
  const scale = 'devicePixelRatio>2?"@3x":devicePixelRatio>1?"@2x":""';
  // A developer's server writes the same modules again and again.
  for (const { data } of output) data.code = data.code.replace(/(?<!")\.png"/, `"+(${scale})+".png"`);
}

/**
 * Has the browser compile the first script while it loads, beside what else it does, and not function by function when
 * they first run.
 */
function compileAhead(artifacts) {
  const first = artifacts.filter(({ type, metadata }) => type === 'js' && metadata.isAsync === false);
  for (const artifact of first) {
    artifact.source = `//# allFunctionsCalledOnLoad\n${artifact.source}`;
    const map = artifacts.find(({ filename }) => filename === `${artifact.filename}.map`);
    if (!map) continue;
    const { sections, ...rest } = JSON.parse(map.source);
    for (const { offset } of sections) offset.line += 1;
    map.source = JSON.stringify({ ...rest, sections });
  }
}

/**
 * What late parts share is a script of its own, which the bundler has the page load before everything else. The first
 * screen does without it: the page only names it, and `platform/lateParts` loads it with the first late part.
 */
function keepSharedPartBack(artifacts) {
  const shared = artifacts.find(({ originFilename }) => originFilename?.endsWith('__common.js'));
  if (!shared) return;
  for (const { metadata } of artifacts) {
    metadata.requires = metadata.requires?.filter((name) => name !== shared.filename);
  }
  shared.metadata.isAsync = true;
  // A build can add nothing but addresses to the page: this is one of a style sheet that holds the name alone.
  const filename = `data:text/css,/${shared.filename}`;
  artifacts.push({ type: 'css-external', filename, metadata: {}, source: '' });
}

// The settings are written into the code while it is built: a build must not take over another one's.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
