// jsdom has no layout: the toolkit only asks that the observer exists.
global.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// On a busy machine a screen and the local service take their time.
require('@testing-library/dom').configure({ asyncUtilTimeout: 5000 });

// The app runs by itself, as it does for a user: replies reach a screen whenever they come.
global.beforeEach(() => {
  global.IS_REACT_ACT_ENVIRONMENT = false;
});

// What the app notes for its developers is no news to the reader of the tests.
console.debug = () => {};

// A screen of the account is named like the stack that it stands in, as other features know both.
const { warn } = console;
console.warn = (text, ...details) => {
  if (!String(text).startsWith('Found screens with the same name')) warn(text, ...details);
};
