import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import type { StackHeaderProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, KVIconList } from '@/components/kv-mobile-components';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { showAlert } from '@/platform/alert';
import type { AddressRouteParams } from '../state/checkoutRoutes';

type CheckoutHeaderProps = Pick<StackHeaderProps, 'navigation' | 'route'> & {
  options: { title?: string };
  /** The order is being changed or placed. */
  isBusy?: boolean;
};

const stepsBack = ['GO_BACK', 'POP', 'POP_TO_TOP'];

function getSubtitle({ name, params }: CheckoutHeaderProps['route'], title?: string) {
  if (name !== 'AddressScreen') return title;
  return (params as AddressRouteParams | undefined)?.isOnlyBOPUS ? 'Billing Address' : 'Shipping Address';
}

/** The top of a step of the checkout. While it's there, whoever is about to leave is asked first. */
export function CheckoutHeader({ navigation, route, options, isBusy = false }: CheckoutHeaderProps) {
  const { top } = useSafeAreaInsets();

  /** Where the open question leads to. Of several links that come meanwhile, the last one counts. */
  const wayOut = useRef<() => void>(undefined);
  function confirmExit(leave: () => void) {
    const isAsked = !!wayOut.current;
    wayOut.current = leave;
    if (isAsked) return;
    const answer = (isLeaving: boolean) => {
      const go = wayOut.current;
      wayOut.current = undefined;
      if (isLeaving) go?.();
    };
    showAlert('Exiting Checkout?', 'Your changes will not be saved. Are you sure you want to go back?', [
      { text: 'Cancel', style: 'cancel', onPress: () => answer(false) },
      { text: 'Go Back', onPress: () => answer(true) },
    ]);
  }
  const openCart = () => navigation.navigate('Cart');
  // A link that came meanwhile is followed after all.
  const askBefore = (action: NavigationAction) =>
    confirmExit(stepsBack.includes(action.type) ? openCart : () => navigation.dispatch(action));

  /** A link that has come while the order was sent off. Once it is placed, there is nothing to ask any more. */
  const early = useRef<NavigationAction>(undefined);
  usePreventRemove(true, ({ data }: { data: { action: NavigationAction } }) => {
    if (!isBusy) askBefore(data.action);
    else if (!stepsBack.includes(data.action.type)) early.current = data.action;
  });
  const askAboutEarly = useEffectEvent(() => {
    if (early.current) askBefore(early.current);
    early.current = undefined;
  });
  useEffect(() => {
    if (!isBusy) askAboutEarly();
  }, [isBusy]);

  return (
    <View style={{ paddingTop: top, backgroundColor: colors.white }}>
      <ModalToolbar
        title="Checkout"
        subTitle={getSubtitle(route, options.title)}
        onBack={() => confirmExit(openCart)}
        backIcon={KVIconList.closeAndroid}
        backButtonAccessibilityLabel="Close checkout"
        shouldDisplayShadow={false}
      />
    </View>
  );
}
