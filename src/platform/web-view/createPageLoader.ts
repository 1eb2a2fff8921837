import { fetchPage } from './fetchPage';
import { buildFramedPage, type PageMessage } from './buildFramedPage';
import { openIfExternal } from './openIfExternal';
import type { WebViewNavigation, WebViewProps, WebViewSource } from './types';

/** What the frame shows. */
export interface Shown {
  id: number;
  url: string;
  /** The text of a page that lives closed off in its sandbox. Without it, the frame loads the address itself. */
  text?: string;
  /** Known to that page alone. */
  key?: string;
  /** The fields of a form that is posted to the address. */
  body?: string;
  hasFailed?: boolean;
}

type Stop = WebViewSource & { body?: string };

/** A walk through pages: loads them, asks the owner of the web view before each step and keeps it informed. */
export function createPageLoader(firstProps: WebViewProps, show: (shown: Shown) => void) {
  let props = firstProps;
  let current: Stop;
  let lastId = 0;
  let loading = new AbortController();

  const showText = (html: string, url: string) => {
    const key = crypto.getRandomValues(new Uint32Array(4)).join();
    show({
      id: ++lastId,
      url,
      key,
      text: buildFramedPage(html, url, { key, before: props.injectedJavaScriptBeforeContentLoaded }),
    });
  };

  async function open(stop: Stop) {
    current = stop;
    loading.abort();
    loading = new AbortController();
    const { signal } = loading;
    const url = 'html' in stop ? (stop.baseUrl ?? 'about:blank') : stop.uri;
    props.onNavigationStateChange?.({ url });

    if ('html' in stop) return showText(stop.html, url);
    try {
      const { href, protocol, origin } = new URL(url, location.href);
      // Above all no "javascript:", which would run with the rights of the app.
      if (!/^https?:$/.test(protocol)) throw new Error('Not the address of a web page');
      if (origin !== location.origin) return show({ id: ++lastId, url: href, body: stop.body });
      const page = await fetchPage(href, stop, props.userAgent, signal);
      if (page.isHtml) showText(page.text, page.url);
      else show({ id: ++lastId, url: page.url });
    } catch {
      if (signal.aborted) return;
      show({ id: ++lastId, url, hasFailed: true });
      props.onLoadEnd?.();
    }
  }

  /** Goes where the page wants to, if that is allowed. */
  function follow(url: string, navigationType: WebViewNavigation['navigationType'], body?: string) {
    const mayGo = props.onShouldStartLoadWithRequest?.({ url, navigationType }) ?? true;
    if (mayGo && !openIfExternal(url)) void open({ uri: url, body });
  }

  return {
    setProps(next: WebViewProps) {
      props = next;
    },
    open,
    follow,
    hear(message: PageMessage) {
      const { url } = message;
      if (message.kind === 'message') props.onMessage?.({ nativeEvent: { url, data: message.data } });
      else if (message.kind === 'go') follow(message.to, message.type, message.body);
      else if (message.kind === 'escape')
        document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
      else props.onNavigationStateChange?.({ url });
    },
    finish(url: string) {
      props.onNavigationStateChange?.({ url });
      props.onLoadEnd?.();
    },
    reload: () => void open(current),
    stop: () => loading.abort(),
  };
}
