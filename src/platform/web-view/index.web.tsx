import { useEffect, useId, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ignoreSecondTap, useIsDoubleTapPending } from '../press/doubleTap';
import { SYSTEM_FONT } from '../systemFont';
import { createPageLoader, type FrameContent } from './createPageLoader';
import type { PageMessage } from './buildFramedPage';
import { PageError } from './PageError';
import { PostedForm } from './PostedForm';
import type { WebViewPlatform } from './types';

/**
 * The app's own pages must not get `allow-same-origin`, so that they can't read the app's storage and cookies. Pages of
 * other origins need it for their own storage, and can't reach the app's.
 */
const ownPageSandbox = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';
const foreignPageSandbox = `${ownPageSandbox} allow-same-origin`;

/** The address of a frame can be read only while it shows a page of the app's own origin. */
function getAddress(frame: HTMLIFrameElement) {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/**
 * An iframe. The app follows the links and forms of its own pages, and calls the same callbacks as on a phone. It can't
 * see pages of other origins until they lead back to its own. Some of them refuse to be framed, so they can always be
 * opened in a new tab.
 */
export const WebView: WebViewPlatform['WebView'] = (props) => {
  const { ref, source, style, startInLoadingState, renderLoading } = props;
  const [content, setContent] = useState<FrameContent>();
  const [isCovered, setIsCovered] = useState(startInLoadingState);
  const frame = useRef<HTMLIFrameElement>(null);
  /** The port to the current page, if that is one of the app's own. */
  const page = useRef<MessagePort>(undefined);
  const name = useId();
  const isDoubleTapPending = useIsDoubleTapPending();
  const [loader] = useState(() => createPageLoader(props, setContent));
  useLayoutEffect(() => loader.setProps(props));

  const sourceText = JSON.stringify(source);
  useEffect(() => {
    void loader.open(JSON.parse(sourceText));
    return loader.stop;
  }, [loader, sourceText]);

  // A layout effect, so that it listens before the frame's first script runs.
  useLayoutEffect(() => {
    const listen = ({ data, ports: [port] }: MessageEvent<string>) => {
      if (!port || !content?.key || data !== content.key) return;
      page.current = port;
      port.onmessage = ({ data: message }: MessageEvent<PageMessage>) => loader.handleMessage(message);
    };
    globalThis.addEventListener('message', listen);
    return () => {
      globalThis.removeEventListener('message', listen);
      page.current?.close();
    };
  }, [loader, content]);

  useImperativeHandle(
    ref,
    () => ({
      stopLoading: loader.stop,
      injectJavaScript: (script) => page.current?.postMessage(script),
    }),
    [loader],
  );

  const isForeign = !!content && !content.text && !content.url.startsWith(`${location.origin}/`);

  const handleLoad = () => {
    if (!content || !frame.current) return;
    const address = getAddress(frame.current);
    if (isForeign && address?.startsWith(`${location.origin}/`)) {
      loader.followLink(address, 'other');
      return;
    }
    setIsCovered(false);
    loader.finish(content.url);
  };

  return (
    <View style={[styles.view, style]} testID={props.testID}>
      {content?.hasFailed && <PageError onRetry={loader.reload} />}
      {content && !content.hasFailed && (
        <iframe
          key={content.id}
          ref={frame}
          name={name}
          title={props.title ?? 'Web page'}
          sandbox={isForeign ? foreignPageSandbox : ownPageSandbox}
          src={content.text || content.body !== undefined ? undefined : content.url}
          srcDoc={content.text}
          onLoad={handleLoad}
          style={{ flex: 1, width: '100%', border: 0, pointerEvents: isDoubleTapPending ? 'none' : 'auto' }}
        />
      )}
      {content?.body !== undefined && (
        <PostedForm key={`form ${content.id}`} url={content.url} body={content.body} target={name} />
      )}
      {isForeign && !content.hasFailed && (
        <a
          href={content.url}
          target="_blank"
          rel="noopener noreferrer"
          onClick={ignoreSecondTap}
          style={newTab}
        >
          Open in a new tab
        </a>
      )}
      {isCovered && !content?.hasFailed && (
        <View style={styles.cover}>{renderLoading?.() ?? <ActivityIndicator color="#202124" />}</View>
      )}
    </View>
  );
};

const newTab = {
  padding: 12,
  borderTop: '1px solid #e5e5e5',
  color: '#202124',
  font: `14px/20px ${SYSTEM_FONT}`,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  cover: { position: 'absolute', inset: 0, justifyContent: 'center' },
});
