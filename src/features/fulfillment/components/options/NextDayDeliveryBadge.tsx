import { StyleSheet, View } from 'react-native';
import { Body } from '@/components/kv-mobile-components/typography';
import { FulfillmentTruckIcon } from '../fulfillmentDrawings';

const nddColor = '#0081B2';

export const NextDayDeliveryBadge = () => (
  <View style={styles.badge}>
    <FulfillmentTruckIcon color={nddColor} />
    <Body semiBold italic color={nddColor}>
      FREE Next Day Delivery
    </Body>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 32,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: nddColor,
  },
});
