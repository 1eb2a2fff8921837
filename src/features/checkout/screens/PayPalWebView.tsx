import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { WebPage } from '@/components/kv-mobile-components/web-view/WebPage';
import { WebPageFrame } from '@/components/kv-mobile-components/web-view/WebPageFrame';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { RootRoutes } from '@/navigation/routes';
import { getPayPalReturnUrl } from '../api/payPal';

/** Where PayPal leads to when the customer is done, whatever they have answered. */
const isReturnUrl = (url: string) =>
  url.startsWith(getPayPalReturnUrl()) || url.startsWith(`${ServiceModuleBridge.kvUrl}/process?PaRes`);

/** PayPal's page, on which the customer approves the payment. */
export function PayPalWebView({ route, navigation }: StackScreenProps<RootRoutes, 'PayPalModal'>) {
  const { url, html, onClose } = route.params;
  const hasReturned = useRef(false);
  const notifyOwner = useEffectEvent(onClose);
  // Only once it has really gone: a link that wants to close it may have to wait for the order.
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
