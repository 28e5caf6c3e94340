// What the phones' JavaScript engine lacks beside Node.js, by its owner: measured with the engine itself. The phones here
// run without it, and lint refuses these names in the app's code.
module.exports = {
  'Array.prototype': ['toSorted'],
  'Object.getPrototypeOf(Uint8Array).prototype': ['toReversed', 'toSorted', 'with'],
  globalThis: ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly'],
  Intl: ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
};
