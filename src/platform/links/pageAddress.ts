// Taken at the start: it may change while the app runs.
const { href, pathname, search, hash } = location;

/** The link that a browser's page was opened with, or null. */
export const pageAddress = pathname + search + hash === '/' ? null : href;
