declare global {
  // Set by the page's first script. While developing there is no second one.
  var shopBundle: string | undefined;
  var __loadBundleAsync: ((bundle: string) => Promise<void>) | undefined;
}

/** Fetches what a browser's page doesn't need for its first picture: see scripts/splitBundles.js. */
export async function loadShop(): Promise<void> {
  if (globalThis.shopBundle) await globalThis.__loadBundleAsync?.(globalThis.shopBundle);
}
