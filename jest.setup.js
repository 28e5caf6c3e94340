// jsdom has no layout: the toolkit only asks that the observer exists.
global.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
