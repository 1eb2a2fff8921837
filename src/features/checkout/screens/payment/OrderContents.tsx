/*
 * Splits the order into what is delivered and what is picked up, and leaves out a part that the
 * checkout doesn't have. The sheets are reached through the ref at the moment of a press, not
 * during rendering.
 */
import type { ComponentProps, RefObject } from 'react';
import { DividedSection } from '../../components/DividedSection';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { DeliverySection } from './DeliverySection';
import type { OrderSheetsHandle } from './OrderSheets';
import { PickupSection } from './PickupSection';
import type { useOpenOrder } from './useOpenOrder';

interface OrderContentsProps extends Pick<
  ComponentProps<typeof DeliverySection>,
  'isExpressGooglePay' | 'sddTextUpdateSelection' | 'setSddTextUpdateSelection'
> {
  /**
   * Both sth and bopus may be missing, and either alone is enough to show something. The pickup
   * part gets top={!checkout.sth}: true if it stands alone, false if the delivery part comes
   * before it.
   */
  checkout: CheckoutSummary;
  order: ReturnType<typeof useOpenOrder>;
  /** In these it is changed. */
  sheets: RefObject<OrderSheetsHandle | null>;
}

/** What is bought: what is sent, and what is picked up. */
export const OrderContents = ({ checkout, order, sheets, ...delivery }: OrderContentsProps) => (
  <>
    {checkout.sth && (
      <DividedSection>
        <DeliverySection
          {...delivery}
          sth={checkout.sth}
          shippingOptions={order.shippingOptions}
          shippingError={order.shippingError}
          isSameDayLost={order.isSameDayLost}
          onChangeAddress={() => sheets.current?.openShippingAddress()}
          onChangeDelivery={() => sheets.current?.openDeliveryOptions()}
        />
      </DividedSection>
    )}
    {checkout.bopus && (
      <DividedSection top={!checkout.sth}>
        <PickupSection
          bopus={checkout.bopus}
          onShowInstructions={(index) => sheets.current?.openPickupInstructions(index)}
        />
      </DividedSection>
    )}
  </>
);
