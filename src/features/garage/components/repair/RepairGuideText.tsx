import type { StyleProp, ViewStyle } from 'react-native';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { WebView } from '@/platform/web-view';

/** The text comes from outside: it may show pictures and bring its typeface, and neither run, send nor load anything else. */
const policy =
  "default-src 'none'; img-src https: http: data:; style-src 'unsafe-inline'; font-src data:; form-action 'none'; base-uri 'none'";
const head = `<meta http-equiv="Content-Security-Policy" content="${policy}"><meta name="viewport" content="width=device-width, initial-scale=1">`;

/** With a "refresh" the text could put a foreign page in its place: no policy forbids that, and a busy phone doesn't ask. */
const withoutMeta = (html: string) => html.replace(/<meta/gi, '<x-meta');

/** Pictures and parts of the page are named from here. No link leads to this very address by itself. */
const getAddress = () => `${ServiceModuleBridge.kvUrl}/?repair-guide`;

const isThisPage = ({ url }: { url: string }) =>
  url.startsWith('about:') || url.split('#', 1)[0] === getAddress();

interface RepairGuideTextProps {
  html: string;
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** A page of the repair guides, or a recall. It runs nothing, and leads nowhere. */
export const RepairGuideText = ({ html, title, style = { marginLeft: 16 } }: RepairGuideTextProps) => (
  <WebView
    title={title}
    source={{ html: head + withoutMeta(html), baseUrl: getAddress() }}
    onShouldStartLoadWithRequest={isThisPage}
    startInLoadingState
    renderLoading={() => <Loading isLoading />}
    style={[{ flex: 1 }, style]}
  />
);
