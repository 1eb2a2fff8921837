/*
 * A static badge without props: a truck icon and a fixed offer text centred in a row, with icon,
 * text and border all in `colors.blue1`, so a change of colour has to be made in three places.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { FulfillmentTruckIcon } from '../fulfillmentIcons';

export const NextDayDeliveryBadge = () => (
  <View style={styles.badge}>
    <FulfillmentTruckIcon color={colors.blue1} />
    <Body semiBold italic color={colors.blue1}>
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
    borderColor: colors.blue1,
  },
});
