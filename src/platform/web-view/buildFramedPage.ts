interface Settings {
  /** A secret by which the app recognises the page. */
  key: string;
  /** Runs before the page's own scripts. */
  before?: string;
}

/** The messages of the app's own pages to the web view around them. */
export type PageMessage =
  | { kind: 'message'; url: string; data: string }
  | { kind: 'moved'; url: string }
  | { kind: 'escape'; url: string }
  | { kind: 'go'; url: string; to: string; body?: string; type: 'click' | 'formsubmit' };

/**
 * Runs first in every framed page, inside its sandbox. It provides `ReactNativeWebView`, as in a phone's web view. It
 * also reports links, forms and changes of address to the app, which can't see them from outside. The messages go
 * through a port that closes with the page, so the next page in the frame can't use it.
 */
const bridgeScript = `(({ address, key, before }) => {
  document.currentScript.remove(); // no other script may read the key
  const { port1: app, port2: page } = new MessageChannel();
  parent.postMessage(key, '*', [page]);

  const location = {};
  const moveTo = (url) => {
    const to = new URL(url, location.href);
    for (const name of ['href', 'origin', 'protocol', 'host', 'hostname', 'port', 'pathname', 'search', 'hash'])
      location[name] = to[name];
  };
  moveTo(address);

  const sendToApp = (kind, more) => app.postMessage({ kind, url: location.href, ...more });
  const run = (script) => new Function('location', script)(location);
  window.ReactNativeWebView = { postMessage: (data) => sendToApp('message', { data: String(data) }) };
  app.onmessage = ({ data }) => run(data);

  for (const name of ['pushState', 'replaceState'])
    history[name] = (state, title, url) => {
      if (url == null) return;
      moveTo(url);
      sendToApp('moved');
    };

  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link || event.defaultPrevented || link.target === '_blank' || link.protocol === 'javascript:') return;
    event.preventDefault();
    const [page, part] = link.href.split('#');
    if (part !== undefined && page === location.href.split('#')[0])
      document.getElementById(decodeURIComponent(part))?.scrollIntoView();
    else sendToApp('go', { to: new URL(link.href).href, type: 'click' });
  });

  const submit = (form, button) => {
    const target = button?.getAttribute('formaction') || form.getAttribute('action') || location.href;
    const to = new URL(target, document.baseURI);
    const fields = new URLSearchParams(new FormData(form, button)).toString();
    const posts = form.getAttribute('method')?.toLowerCase() === 'post';
    if (!posts) to.search = fields;
    sendToApp('go', { to: to.href, body: posts ? fields : undefined, type: 'formsubmit' });
  };
  addEventListener('submit', (event) => {
    if (event.defaultPrevented) return;
    event.preventDefault();
    submit(event.target, event.submitter);
  });
  HTMLFormElement.prototype.submit = function () {
    submit(this);
  };

  // The app gets no key events from inside the frame.
  addEventListener('keyup', (event) => {
    if (event.key === 'Escape' && !event.defaultPrevented) sendToApp('escape');
  });

  // Makes a page without controls focusable, so that keys can scroll it.
  addEventListener('DOMContentLoaded', () => {
    if (!document.querySelector('a[href], button, input')) document.documentElement.tabIndex = 0;
  });

  if (before) run(before);
})`;

/** Puts the base address and the bridge script before the page's HTML. */
export function buildFramedPage(html: string, address: string, settings: Settings) {
  // No value may close the script element early.
  const settingsJson = JSON.stringify({ address, ...settings }).replaceAll('<', '\\u003c');
  const base = address.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
  return `<!doctype html><base href="${base}"><script>${bridgeScript}(${settingsJson})</script>${html}`;
}
