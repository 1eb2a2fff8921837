/*
 * Draws a small labelled badge that leads from a part to its deals. A press goes one of two ways,
 * depending on whether the store has a default vehicle: to the deals list, with the part and the
 * label as parameters, or to the request to choose a vehicle.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { useAppSelector } from '@/core/store/hooks';
import { Icon, TagFilled } from '@/design-system';
import type { Product } from '@/features/catalogue/state/productRecords';
import { useChooseVehicle } from '@/features/garage/components/change-vehicle-sheet/useChooseVehicle';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import type { ProductDetails } from '@/features/product-details/state/productDetailsRecords';

interface DealsBadgeProps {
  /** The part whose deals are shown. */
  item: Product | ProductDetails;
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Opens the deals of a part. They depend on the vehicle, so the customer must choose one first. */
export function DealsBadge({ item, label, style, testID = 'SHELF_TEST_DEAL_ID' }: DealsBadgeProps) {
  const navigation = useNavigation();
  const askForVehicle = useChooseVehicle();
  // Reduced to a boolean, as only the presence of a vehicle matters here. The vehicle itself isn't
  // passed on to the deals screens.
  const hasVehicle = useAppSelector((state) => !!getDefaultVehicle(state));
  // Uses || so that an empty label also falls back to the default. The deals screen receives this
  // final text, not the raw prop.
  const dealsLabel = label || 'See Available Deals';

  // The target is nested: DealsNavigator is the outer route, and `screen` names the one to open
  // inside it.
  const openDeals = () =>
    navigation.navigate('DealsNavigator', {
      screen: 'DealsAndBundlesScreen',
      params: { leadingItem: item, dealsLabel },
    });

  // The handler is picked at render time, so once a default vehicle is in the store, the next
  // press opens the deals. The hitSlop enlarges the touch area without changing the layout: a text
  // line of 16 with padding and border is 26 high, and 10 more on either side make 46.
  return (
    <NativeTouchable
      onPress={hasVehicle ? openDeals : askForVehicle}
      style={[styles.badge, style]}
      attributes={{ testID, hitSlop: 10 }}
    >
      <Icon svg={TagFilled} size={4} color="accent" />
      <Text style={styles.label}>{dealsLabel}</Text>
    </NativeTouchable>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.orange2,
    borderRadius: 4,
    backgroundColor: colors.orange5,
  },
  label: {
    color: colors.black,
    fontSize: 12,
    lineHeight: 16,
    textDecorationLine: 'underline',
  },
});
