/*
 * Shows the date and the total of an order and, for home deliveries, an info button that opens a
 * note about the charges. Whether the note is open is the only state, and it stays inside the
 * header.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { OrderDetailsTooltip } from './OrderDetailsTooltip';

/**
 * The line breaks are set by hand, so the bubble shows at least three lines.
 */
const NOTE = 'Your order will come in multiple\n shipments. Your card could be\n charged for each shipment.';

interface OrderHeaderProps {
  date: string;
  /**
   * If it is missing, the label still appears, with whatever `formatPrice` gives for undefined.
   */
  totalPrice?: number;
  isShipToHome: boolean;
}

/** The date and the total of an order, with a note about several shipments. */
export function OrderHeader({ date, totalPrice, isShipToHome }: OrderHeaderProps) {
  // The button toggles the note, while `onClose` sets it to false. A repeated close therefore
  // can't open it again.
  const [isNoteVisible, setIsNoteVisible] = useState(false);
  return (
    <View style={styles.block}>
      <Title size={2} role="heading">
        {date}
      </Title>
      <View style={styles.total}>
        <Subtitle size={2}>Order Total: {formatPrice(totalPrice)}</Subtitle>
        {isShipToHome && (
          <OrderDetailsTooltip
            content={NOTE}
            isVisible={isNoteVisible}
            onClose={() => setIsNoteVisible(false)}
          >
            <NativeTouchable
              onPress={() => setIsNoteVisible(!isNoteVisible)}
              attributes={{ accessibilityLabel: 'info', accessibilityRole: 'button' }}
            >
              <View style={styles.info}>
                <SharedIcon icon={KVIconList.informationIos} size={20} color={colors.black} />
              </View>
            </NativeTouchable>
          </OrderDetailsTooltip>
        )}
      </View>
    </View>
  );
}

/**
 * The icon is 20 wide, but its box of 44 by 44 is what takes the press. The row has the same
 * minimum height, so it doesn't shrink when the button is left out.
 */
const styles = StyleSheet.create({
  block: { padding: 16 },
  total: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  info: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
