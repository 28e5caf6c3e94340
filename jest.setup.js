// jsdom has no layout: the toolkit only asks that the observer exists.
global.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// On a busy machine a screen and the local service take their time.
require('@testing-library/dom').configure({ asyncUtilTimeout: 5000 });
