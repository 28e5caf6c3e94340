module.exports = (api) => {
  // Node.js has no `import()` inside a test's sandbox.
  const plugins = api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [];
  return { presets: ['babel-preset-expo'], plugins };
};
