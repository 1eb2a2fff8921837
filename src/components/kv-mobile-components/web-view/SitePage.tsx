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
  /** On the retailer's web site: the session goes nowhere else. Without one there is no page. */
  uri: string;
  onClose: () => void;
  closeLabel?: string;
}

/** A page of the retailer's web site, above everything else. It knows the customer: it shares the app's session. */
export function SitePage({ uri, onClose, closeLabel, ...page }: SitePageProps) {
  const [cookies, setCookies] = useState<string>();
  useEffect(() => {
    shareSession().then(setCookies, (error: unknown) => {
      notifyAboutError(error);
      setCookies(''); // the web site still shows the page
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
