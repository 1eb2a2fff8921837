import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { StoreOpenStatus } from '@/features/stores/components/StoreOpenStatus';
import { getPreferredStore } from '@/features/stores/state/storesSlice';
import type { PickUpAddress } from '../../state/checkoutRecords';
import { TextLink } from './TextLink';

interface DeliveryAddressCardProps {
  addressType: 'STH' | 'billing' | 'BOPUS';
  address: PickUpAddress;
  /** If missing, there is no link. */
  onChangePress?: () => void;
  changeButtonText?: string;
  withBackground?: boolean;
  /** Something is wrong with the address. */
  error?: boolean;
  style?: StyleProp<ViewStyle>;
}

const texts = {
  STH: { title: 'Shipping to', change: 'Change Shipping Address' },
  billing: { title: 'Billing Address', change: 'Change Billing Address' },
  BOPUS: { title: 'Pick Up At', change: '' },
};

/** The opening hours are known only for the customer's own store. */
function OpeningHours({ address }: Pick<DeliveryAddressCardProps, 'address'>) {
  const store = useAppSelector(getPreferredStore);
  if (store?.address !== address.address1 || store.zipCode !== address.postalCode) return null;
  return <StoreOpenStatus store={store} />;
}

export function DeliveryAddressCard({
  addressType,
  address,
  onChangePress,
  changeButtonText = 'Change',
  withBackground = false,
  error = false,
  style,
}: DeliveryAddressCardProps) {
  const isPickup = addressType === 'BOPUS';
  const testID = (row: string) => `${addressType}-delivery-address-${row}-row`;
  return (
    <View style={[withBackground && styles.background, error && styles.wrong, style]}>
      <View style={styles.header}>
        <Body bold role="heading">
          {texts[addressType].title}
        </Body>
        {onChangePress && (
          <TextLink
            title={changeButtonText}
            accessibilityLabel={texts[addressType].change}
            onPress={onChangePress}
          />
        )}
      </View>
      {!isPickup && (
        <Caption capitalize testID={testID('name')}>
          {`${address.firstName} ${address.lastName}`.trim()}
        </Caption>
      )}
      <Caption capitalize testID={testID('address')}>
        {`${address.address1} ${address.address2 ?? ''}`.trim()}
      </Caption>
      <Caption testID={testID('city')}>
        <Caption capitalize>{`${address.city}, `}</Caption>
        {`${address.state} ${address.postalCode}`}
      </Caption>
      {isPickup && <OpeningHours address={address} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The invisible border aligns the texts with those of the cards below.
  background: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray1,
    backgroundColor: colors.gray1,
  },
  wrong: { borderWidth: 1, borderColor: colors.stateRed },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 4 },
});
