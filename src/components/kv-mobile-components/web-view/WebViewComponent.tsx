/*
 * Shows one web page whose source is given directly or loaded by a function. An effect resolves
 * the source, adds the staging cookie where it is needed, stores the page and then tracks the
 * view. Until a page is stored, nothing is rendered.
 */
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createWebViewScreenInfo } from '@/analytics/screens/screenInfos';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { isStagingHost } from '@/core/environment/hosts';
import { buildEnvironment } from '@/platform/environment';
import type { WebViewSource } from '@/platform/web-view/types';
import { WebPage } from './WebPage';

/** A page, or a function that returns it. */
export type SourceSetting = WebViewSource | (() => Promise<WebViewSource | undefined>);

interface WebViewComponentProps {
  /** Later changes are ignored. */
  source?: SourceSetting;
  style?: StyleProp<ViewStyle>;
}

/** The staging site requires an access cookie. */
function withAccess(page: WebViewSource): WebViewSource {
  const { stagingAccessCookie: access } = buildEnvironment;
  // HTML sources have no address to check and stay as they are.
  if (!('uri' in page) || !access || !isStagingHost(page.uri)) return page;
  return { ...page, headers: { Cookie: `${access.name}=${access.value}` } };
}

export function WebViewComponent({ source, style }: WebViewComponentProps) {
  // The source may itself be a function, and useState would call it if it were passed directly.
  // The wrapper stores it uncalled.
  const [firstSource] = useState(() => source);
  const [page, setPage] = useState<WebViewSource>();

  useEffect(() => {
    let isShown = true;
    const open = async () => {
      const loadedSource = typeof firstSource === 'function' ? await firstSource() : firstSource;
      // The component may have been unmounted while the source was loading. Such a page is neither
      // shown nor tracked.
      if (!loadedSource || !isShown) return;
      setPage(withAccess(loadedSource));
      // HTML text is tracked with an empty address.
      void trackScreen(createWebViewScreenInfo('uri' in loadedSource ? loadedSource.uri : ''));
    };
    open().catch(() => {}); // without a page, nothing is shown
    return () => {
      isShown = false;
    };
  }, [firstSource]);

  if (!page) return null;
  return <WebPage style={style} source={page} />;
}
