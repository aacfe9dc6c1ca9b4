// Tests run as in a browser, but the stand-in server that they start is a Node program.
global.setImmediate = require('node:timers').setImmediate;
