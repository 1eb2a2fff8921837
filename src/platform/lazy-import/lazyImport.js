// Replaces `import()`; see metro.config.js. It has to be a CommonJS module, as the bundler calls its export directly.
const importModule = require('expo/internal/async-require-module');

const sharedCode = globalThis.document?.querySelector('meta[name="shared-code"]')?.content;

/** After this time, Home has loaded its content, even on a slow network. */
const PREFETCH_DELAY_MS = 4000;
if (sharedCode)
  setTimeout(() => {
    const link = Object.assign(document.createElement('link'), {
      rel: 'prefetch',
      as: 'script',
      href: sharedCode,
    });
    document.head.append(link);
  }, PREFETCH_DELAY_MS);

async function lazyImport(...module) {
  // Loads the shared code once. After a failure, the next import tries again.
  await globalThis.__loadBundleAsync(sharedCode);
  return importModule(...module);
}

module.exports = sharedCode ? Object.assign(lazyImport, importModule) : importModule;
