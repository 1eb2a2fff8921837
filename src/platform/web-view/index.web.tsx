import { useEffect, useId, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ignoreSecondTap, useIsDoubleTapPending } from '../press/doubleTap';
import { SYSTEM_FONT } from '../systemFont';
import { createPageLoader, type Shown } from './createPageLoader';
import type { PageMessage } from './buildFramedPage';
import { PageError } from './PageError';
import { PostedForm } from './PostedForm';
import type { WebViewPlatform } from './types';

/**
 * Our own pages must not get `allow-same-origin`: without it they can read neither the storage nor the cookies of the
 * app. Pages of others need it for their own storage; ours stays closed to them.
 */
const closed = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';
const open = `${closed} allow-same-origin`;

/** The address of a foreign frame can only be read once it has come home. */
function getAddress(frame: HTMLIFrameElement) {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/**
 * A frame. The links and forms of our own pages are followed by the app, which asks and informs its owner as on a phone.
 * Of pages elsewhere nothing is seen until they lead back to our own origin, and some refuse to be framed, so these can
 * always be opened in a tab.
 */
export const WebView: WebViewPlatform['WebView'] = (props) => {
  const { ref, source, style, startInLoadingState, renderLoading } = props;
  const [shown, setShown] = useState<Shown>();
  const [isCovered, setIsCovered] = useState(startInLoadingState);
  const frame = useRef<HTMLIFrameElement>(null);
  /** Leads to the page of ours that the frame shows, and to no other. */
  const page = useRef<MessagePort>(undefined);
  const name = useId();
  const isDoubleTapPending = useIsDoubleTapPending();
  const [visit] = useState(() => createPageLoader(props, setShown));
  useLayoutEffect(() => visit.setProps(props));

  const sourceText = JSON.stringify(source);
  useEffect(() => {
    void visit.open(JSON.parse(sourceText));
    return visit.stop;
  }, [visit, sourceText]);

  // Before the frame's first script runs.
  useLayoutEffect(() => {
    const listen = ({ data, ports: [port] }: MessageEvent<string>) => {
      if (!port || !shown?.key || data !== shown.key) return;
      page.current = port;
      port.onmessage = ({ data: message }: MessageEvent<PageMessage>) => visit.hear(message);
    };
    globalThis.addEventListener('message', listen);
    return () => {
      globalThis.removeEventListener('message', listen);
      page.current?.close();
    };
  }, [visit, shown]);

  useImperativeHandle(
    ref,
    () => ({
      stopLoading: visit.stop,
      injectJavaScript: (script) => page.current?.postMessage(script),
    }),
    [visit],
  );

  const isForeign = !!shown && !shown.text && !shown.url.startsWith(`${location.origin}/`);

  const handleLoad = () => {
    if (!shown || !frame.current) return;
    const address = getAddress(frame.current);
    if (isForeign && address?.startsWith(`${location.origin}/`)) {
      visit.follow(address, 'other');
      return;
    }
    setIsCovered(false);
    visit.finish(shown.url);
  };

  return (
    <View style={[styles.view, style]} testID={props.testID}>
      {shown?.hasFailed && <PageError onRetry={visit.reload} />}
      {shown && !shown.hasFailed && (
        <iframe
          key={shown.id}
          ref={frame}
          name={name}
          title={props.title ?? 'Web page'}
          sandbox={isForeign ? open : closed}
          src={shown.text || shown.body !== undefined ? undefined : shown.url}
          srcDoc={shown.text}
          onLoad={handleLoad}
          style={{ flex: 1, width: '100%', border: 0, pointerEvents: isDoubleTapPending ? 'none' : 'auto' }}
        />
      )}
      {shown?.body !== undefined && (
        <PostedForm key={`form ${shown.id}`} url={shown.url} body={shown.body} target={name} />
      )}
      {isForeign && !shown.hasFailed && (
        <a
          href={shown.url}
          target="_blank"
          rel="noopener noreferrer"
          onClick={ignoreSecondTap}
          style={newTab}
        >
          Open in a new tab
        </a>
      )}
      {isCovered && !shown?.hasFailed && (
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
