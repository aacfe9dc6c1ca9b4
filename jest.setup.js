// Tests run as in a browser, but the stand-in server that they start is a Node program.
global.setImmediate = require('node:timers').setImmediate;

// The animation library asks whether the customer wants less motion.
window.matchMedia ??= () => ({ matches: false, addListener() {}, removeListener() {} });

// Navigators watch the size of their screens.
window.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// A busy machine takes longer than the usual second to answer.
require('@testing-library/dom').configure({ asyncUtilTimeout: 10_000 });
