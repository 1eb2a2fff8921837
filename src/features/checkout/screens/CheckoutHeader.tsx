/*
 * Draws the toolbar of a checkout screen and holds back navigation that would remove the screen.
 * The close button and the intercepted removals meet in one confirmation, and the customer's
 * answer decides whether anything happens. Which step follows depends on the source: the button
 * and plain back actions open the cart, while other actions continue as they were requested.
 */
import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import type { StackHeaderProps } from '@react-navigation/stack';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, KVIconList } from '@/components/kv-mobile-components';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import type { AddressRouteParams } from '../state/checkoutRoutes';

type CheckoutHeaderProps = Pick<StackHeaderProps, 'navigation' | 'route'> & {
  options: { title?: string };
  /** The order is being changed or placed. */
  isBusy?: boolean;
};

/**
 * An intercepted action of one of these types ends in the cart after the confirmation, not on the
 * screen one step back.
 */
const backActions = ['GO_BACK', 'POP', 'POP_TO_TOP'];

const showExitAlert = () =>
  awaitAlert('Exiting Checkout?', 'Your changes will not be saved. Are you sure you want to go back?', [
    { text: 'Cancel', style: 'cancel', resolveValue: false },
    { text: 'Go Back', resolveValue: true },
  ]);

/**
 * On AddressScreen the params choose the text and the title from the options is ignored. Missing
 * params give "Shipping Address".
 */
function getSubtitle({ name, params }: CheckoutHeaderProps['route'], title?: string) {
  if (name !== 'AddressScreen') return title;
  return (params as AddressRouteParams | undefined)?.isOnlyBOPUS ? 'Billing Address' : 'Shipping Address';
}

/** The header of a checkout screen. While it is mounted, leaving the checkout needs a confirmation. */
export function CheckoutHeader({ navigation, route, options, isBusy = false }: CheckoutHeaderProps) {
  const { top } = useSafeAreaInsets();
  const [askOnce] = useOneAtATime();
  // The alert is awaited inside the guard, so the guard stays taken until the customer has
  // answered. A negative answer skips leave and changes nothing.
  const confirmExit = (leave: () => void) =>
    void askOnce(async () => {
      if (await showExitAlert()) leave();
    });
  const openCart = () => navigation.navigate('Cart');

  // React Navigation blocks the removal first and then passes the blocked action here. Dispatching
  // that same action object again lets it through, so an action outside backActions still reaches
  // its own target.
  usePreventRemove(true, ({ data: { action } }: { data: { action: NavigationAction } }) => {
    // The customer can't leave while the order is being changed or placed.
    if (!isBusy)
      confirmExit(backActions.includes(action.type) ? openCart : () => navigation.dispatch(action));
  });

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
