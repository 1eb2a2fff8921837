import { type ComponentProps, useEffect, useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { prepareWebViewCookies, setWebViewCookies } from '@/core/cookies/webViewCookies';
import { readCookies } from '@/core/cookies/cookies';
import { ModalStatusBar } from '../modal/ModalStatusBar';
import { WebPage } from './WebPage';
import { WebPageFrame } from './WebPageFrame';

async function shareSession(): Promise<string> {
  await setWebViewCookies();
  return prepareWebViewCookies((await readCookies()).text);
}

interface SitePageProps extends Omit<ComponentProps<typeof WebPage>, 'source' | 'style'> {
  /** Must be on the retailer's web site, because the page gets the customer's session. If empty, no page is shown. */
  uri: string;
  onClose: () => void;
  closeLabel?: string;
}

/** Shows a page of the retailer's web site over the whole app. The page shares the app's session. */
export function SitePage({ uri, onClose, closeLabel, ...page }: SitePageProps) {
  const [cookies, setCookies] = useState<string>();
  useEffect(() => {
    shareSession().then(setCookies, (error: unknown) => {
      notifyAboutError(error);
      setCookies(''); // the page is still open
    });
  }, []);

  return (
    <WebPageFrame closeLabel={closeLabel} onClose={onClose}>
      <ModalStatusBar />
      {!!uri && cookies !== undefined && (
        <WebPage {...page} source={{ uri, headers: cookies ? { Cookie: cookies } : undefined }} />
      )}
    </WebPageFrame>
  );
}
