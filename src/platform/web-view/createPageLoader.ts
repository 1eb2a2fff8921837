import { fetchPage } from './fetchPage';
import { buildFramedPage, type PageMessage } from './buildFramedPage';
import { openIfExternal } from './openIfExternal';
import type { WebViewNavigation, WebViewProps, WebViewSource } from './types';

export interface FrameContent {
  id: number;
  url: string;
  /** The HTML of a page that runs in a sandbox. Without it, the frame loads the address itself. */
  text?: string;
  /** A secret that only this page knows, so that the app recognises its messages. */
  key?: string;
  /** The fields of a form to post to the address. */
  body?: string;
  hasFailed?: boolean;
}

type PageRequest = WebViewSource & { body?: string };

/** Loads the pages of a web view one after another, and calls the callbacks in its props. */
export function createPageLoader(firstProps: WebViewProps, show: (content: FrameContent) => void) {
  let props = firstProps;
  let current: PageRequest;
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

  async function open(request: PageRequest) {
    current = request;
    loading.abort();
    loading = new AbortController();
    const { signal } = loading;
    const url = 'html' in request ? (request.baseUrl ?? 'about:blank') : request.uri;
    props.onNavigationStateChange?.({ url });

    if ('html' in request) return showText(request.html, url);
    try {
      const { href, protocol, origin } = new URL(url, location.href);
      // Mainly rejects "javascript:", which would run with the app's rights.
      if (!/^https?:$/.test(protocol)) throw new Error('Not the address of a web page');
      if (origin !== location.origin) return show({ id: ++lastId, url: href, body: request.body });
      const page = await fetchPage(href, request, props.userAgent, signal);
      if (page.isHtml) showText(page.text, page.url);
      else show({ id: ++lastId, url: page.url });
    } catch {
      if (signal.aborted) return;
      show({ id: ++lastId, url, hasFailed: true });
      props.onLoadEnd?.();
    }
  }

  /** Follows a link or a form of the page, if that is allowed. */
  function followLink(url: string, navigationType: WebViewNavigation['navigationType'], body?: string) {
    const mayGo = props.onShouldStartLoadWithRequest?.({ url, navigationType }) ?? true;
    if (mayGo && !openIfExternal(url)) void open({ uri: url, body });
  }

  return {
    setProps(next: WebViewProps) {
      props = next;
    },
    open,
    followLink,
    handleMessage(message: PageMessage) {
      const { url } = message;
      if (message.kind === 'message') props.onMessage?.({ nativeEvent: { url, data: message.data } });
      else if (message.kind === 'go') followLink(message.to, message.type, message.body);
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
