import type { StyleProp, ViewStyle } from 'react-native';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { WebView } from '@/platform/web-view';

/**
 * The HTML comes from outside. It may show pictures and embedded fonts, but not run scripts, send forms or load
 * anything else.
 */
const policy =
  "default-src 'none'; img-src https: http: data:; style-src 'unsafe-inline'; font-src data:; form-action 'none'; base-uri 'none'";
const head = `<meta http-equiv="Content-Security-Policy" content="${policy}"><meta name="viewport" content="width=device-width, initial-scale=1">`;

/**
 * A meta refresh could replace the text with another page. The content policy doesn't prevent that, and a busy phone
 * loads the page without asking the app.
 */
const withoutMeta = (html: string) => html.replace(/<meta/gi, '<x-meta');

/** The base for relative URLs and for links within the page. The query keeps real links to the web site from matching. */
const getAddress = () => `${ServiceModuleBridge.kvUrl}/?repair-guide`;

const isThisPage = ({ url }: { url: string }) =>
  url.startsWith('about:') || url.split('#', 1)[0] === getAddress();

interface RepairGuideTextProps {
  html: string;
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows a page of the repair guides, or a recall. Scripts don't run, and links don't open. */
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
