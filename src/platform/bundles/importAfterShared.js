const importModule = require('expo/internal/async-require-module');

/** What `import('…')` calls. In a browser, the bundle that the lazy screens share has to be there before any of them. */
module.exports = async (...module) => {
  if (globalThis.sharedBundle) await globalThis.__loadBundleAsync(globalThis.sharedBundle);
  return importModule(...module);
};
