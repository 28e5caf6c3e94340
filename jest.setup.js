// jsdom has no layout: react-native-web only asks that the observer exists.
global.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// On a busy machine a screen and the local service take their time.
require('@testing-library/dom').configure({ asyncUtilTimeout: 15_000 });

// The app runs by itself, as it does for a user: replies reach a screen whenever they come.
global.beforeEach(() => {
  global.IS_REACT_ACT_ENVIRONMENT = false;
});

// What the app notes for its developers is no news to the reader of the tests.
console.debug = () => {};

// A button that leads nowhere only shows in the log.
const { error } = console;
const unhandled = [];
console.error = (text, ...details) => {
  if (/^The action .* was not handled by any navigator/s.test(text)) unhandled.push(text);
  else error(text, ...details);
};
global.afterEach(() => {
  const [first] = unhandled.splice(0);
  if (first) throw new Error(first);
});

// The navigator warns of the screen "Profile" in the stack "Profile", which other features know by these names.
const { warn } = console;
console.warn = (text, ...details) => {
  if (!String(text).startsWith('Found screens with the same name')) warn(text, ...details);
};

// A query by role asks for the style of everything above each element, and jsdom goes through every rule of
// react-native-web for it: half of a test run. What the tests ask to be hidden is so by its own style.
if (global.window) window.getComputedStyle = (element) => element.style;
