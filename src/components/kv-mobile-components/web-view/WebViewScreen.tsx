/*
 * Shows a web page as a navigator screen with a close button. The page number serves as the key:
 * WebViewComponent ignores later sources, so only a new key, and with it a new instance, can show
 * another page.
 */
import { useState } from 'react';
import type { ViewProps } from 'react-native';
import { WebPageFrame } from './WebPageFrame';
import { type SourceSetting, WebViewComponent } from './WebViewComponent';

interface WebViewScreenProps {
  navigation: { goBack: () => void };
  route: { params: { source: string | SourceSetting; style?: ViewProps['style'] } };
}

/** Returns a number that increases with each new page, because an open screen may be navigated to another one. */
function usePageNumber(source: unknown) {
  const [page, setPage] = useState({ source, number: 0 });
  // Setting state while rendering makes React render again before the children. Sources are
  // compared by identity, so an equal but new object also counts as a new page.
  if (page.source !== source) setPage({ source, number: page.number + 1 });
  return page.number;
}

export function WebViewScreen({ navigation, route }: WebViewScreenProps) {
  const { source, style } = route.params;
  const pageNumber = usePageNumber(source);
  return (
    <WebPageFrame closeLabel="Close Modal" onClose={navigation.goBack}>
      {typeof source === 'string' ? (
        <WebViewComponent key={pageNumber} source={{ uri: source }} />
      ) : (
        <WebViewComponent key={pageNumber} source={source} style={style} />
      )}
    </WebPageFrame>
  );
}
