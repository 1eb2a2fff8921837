// What `import()` becomes: see metro.config.js. It has to be a plain module, as the bundler calls what it exports.
const importModule = require('expo/internal/async-require-module');

const sharedCode = globalThis.document?.querySelector('meta[name="shared-code"]')?.content;

/** By then Home has what it shows, even on a slow network. */
const HOME_FIRST_MS = 4000;
if (sharedCode)
  setTimeout(() => {
    const link = Object.assign(document.createElement('link'), {
      rel: 'prefetch',
      as: 'script',
      href: sharedCode,
    });
    document.head.append(link);
  }, HOME_FIRST_MS);

async function lazyImport(...module) {
  // Loads it once. After a failure the next import tries again.
  await globalThis.__loadBundleAsync(sharedCode);
  return importModule(...module);
}

module.exports = sharedCode ? Object.assign(lazyImport, importModule) : importModule;
