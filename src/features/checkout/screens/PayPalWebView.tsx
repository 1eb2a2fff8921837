import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { WebPage } from '@/components/kv-mobile-components/web-view/WebPage';
import { WebPageFrame } from '@/components/kv-mobile-components/web-view/WebPageFrame';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { RootRoutes } from '@/navigation/routes';
import { getPayPalReturnUrl } from '../api/payPal';

/** PayPal opens one of these addresses at the end, whether the customer approved or cancelled. */
const isReturnUrl = (url: string) =>
  url.startsWith(getPayPalReturnUrl()) || url.startsWith(`${ServiceModuleBridge.kvUrl}/process?PaRes`);

/** PayPal's page, on which the customer approves the payment. */
export function PayPalWebView({ route, navigation }: StackScreenProps<RootRoutes, 'PayPalModal'>) {
  const { url, html, onClose } = route.params;
  const hasReturned = useRef(false);
  const notifyOwner = useEffectEvent(onClose);
  // Called on unmount, because the page may stay open after an attempt to close it, while the order is being placed.
  useEffect(() => () => notifyOwner(), []);

  const close = () => leaveScreen(navigation);
  return (
    <WebPageFrame closeLabel="Close PayPal" onClose={close}>
      <WebPage
        title="PayPal"
        source={url ? { uri: url } : { html, baseUrl: ServiceModuleBridge.payPalUrl }}
        onNavigationStateChange={({ url: address }) => {
          if (hasReturned.current || !isReturnUrl(address)) return;
          hasReturned.current = true;
          close();
        }}
        incognito
      />
    </WebPageFrame>
  );
}
