/*
 * Rows of text that tell how a part can be had: delivered by a date, in stock at a store, at
 * stores nearby, by phone, or not at all. The caller has already picked the case, and each
 * component only turns its props into words and colours, green for good news and red for bad. They
 * share the layout of an icon followed by text, and BOPUSNearbyStores builds on
 * FulfillmentUnavailable for its first half. Presses leave through the store actions or a phone
 * link; nothing here keeps state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextProps, type TextStyle, View } from 'react-native';
import { colors, LinkButton } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import WarningIcon from '@/components/kv-mobile-components/errors/WarningIcon';
import { Body } from '@/components/kv-mobile-components/typography';
import type { CartProduct } from '@/features/cart/api/addProductToCart';
import { openNearbyStores, openStoreSearch } from '@/features/stores/components/storeActions';
import { FulfillmentBOPUSIcon, FulfillmentSTHIcon } from '../fulfillmentIcons';
import { CapitalizedText } from './CapitalizedText';
import { formatDeliveryDate } from './formatDeliveryDate';

/**
 * Handed unchanged to Body. The rows fall back to 3 when the caller gives none.
 */
type Size = 1 | 2 | 3;

/**
 * Callers may pass `showIcon && <Icon />`, so a false or undefined icon must leave no box behind.
 * Otherwise its 16 points and the margin of 4 would still push the text to the right.
 */
const Row = ({ icon, children }: { icon?: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    {icon && <View style={styles.icon}>{icon}</View>}
    {children}
  </View>
);

/**
 * The date is a Body inside a Body, so both parts flow and wrap as one text. The explicit `{' '}`
 * is needed because JSX drops the line break before the nested element.
 */
export const EstimatedDelivery = ({
  estimatedDeliveryDate,
  size = 3,
}: {
  estimatedDeliveryDate: string;
  size?: Size;
}) => (
  <Body size={size} color={colors.primaryBlack}>
    Estimated Delivery{' '}
    <Body size={size} bold color={colors.stateGreen}>
      {formatDeliveryDate(estimatedDeliveryDate)}
    </Body>
  </Body>
);

/**
 * A missing date and an empty one both count as no home delivery. The icon stays in both cases, so
 * the row keeps its place in a list.
 */
export const HomeDeliveryAvailability = ({ estimatedDeliveryDate }: { estimatedDeliveryDate?: string }) => (
  <Row icon={<FulfillmentSTHIcon />}>
    {estimatedDeliveryDate ? (
      <EstimatedDelivery estimatedDeliveryDate={estimatedDeliveryDate} />
    ) : (
      <Body size={3} color={colors.primaryBlack}>
        Home Delivery{' '}
        <Body size={3} bold color={colors.stateRed}>
          not available
        </Body>
      </Body>
    )}
  </Row>
);

/**
 * The parts are joined in a fixed order. With boldLabel "Same Day", label "delivery" and
 * notAvailable set, the row reads "Same Day delivery not available".
 */
interface FulfillmentAvailableProps {
  boldLabel: string;
  label: string;
  icon?: ReactNode;
  /**
   * Adds the red words at the end; the bold label stays green.
   */
  notAvailable?: boolean;
}

/** For same-day and next-day delivery. */
export const FulfillmentAvailable = ({ boldLabel, label, icon, notAvailable }: FulfillmentAvailableProps) => (
  <Row icon={icon}>
    <Body size={3} color={colors.primaryBlack}>
      <Body size={3} semiBold color={colors.stateGreen}>
        {`${boldLabel} `}
      </Body>
      {label}
      {notAvailable && (
        <Body size={3} semiBold color={colors.stateRed}>
          {' not available'}
        </Body>
      )}
    </Body>
  </Row>
);

/**
 * Common to the three store rows. Without showIcon the text starts at the left edge, which suits a
 * parent that draws its own icon.
 */
interface StoreRowProps {
  /**
   * May be missing while no store is known. BOPUSInStock is then no longer one accessible element,
   * and FulfillmentUnavailable uses its short form.
   */
  storeAddress?: string;
  showIcon?: boolean;
  size?: Size;
}

/** A press opens the store search. */
export const BOPUSInStock = ({
  storeAddress,
  showIcon,
  size = 3,
  color,
}: StoreRowProps & { color?: string }) => (
  <Row icon={showIcon && <FulfillmentBOPUSIcon />}>
    <NativeTouchable
      onPress={openStoreSearch}
      style={styles.inStock}
      attributes={{
        testID: 'change-store-button',
        accessible: !!storeAddress,
        accessibilityHint: 'Tap to change store',
        hitSlop: { top: 14, bottom: 14 },
      }}
    >
      <Body size={size} numberOfLines={2} color={color}>
        <Body size={size} semiBold color={colors.stateGreen}>
          In Stock
        </Body>
        {' | '}
        <Body size={size} underline color={color} testID="change-store-link" aria-label={storeAddress}>
          <CapitalizedText text={storeAddress ?? ''} />
        </Body>
      </Body>
    </NativeTouchable>
  </Row>
);

/**
 * Has two forms. With an address it is a row cut to one line, "Not Available | address". Without
 * one it is a plain text, and this form takes the remaining text props, such as a testID.
 */
export const FulfillmentUnavailable = ({
  storeAddress,
  showIcon,
  size = 3,
  style,
  ...others
}: StoreRowProps & TextProps) =>
  storeAddress ? (
    <Row icon={showIcon && <FulfillmentBOPUSIcon />}>
      <Body size={size} numberOfLines={1} color={colors.primaryBlack} style={style}>
        <Body size={size} semiBold color={colors.stateRed}>
          {'Not Available '}
        </Body>
        {'| '}
        <CapitalizedText text={storeAddress} />
      </Body>
    </Row>
  ) : (
    <Body size={size} color={colors.primaryBlack} style={style} {...others}>
      Not Available
    </Body>
  );

interface NearbyStoresProps extends StoreRowProps {
  /**
   * Nothing is drawn unless this is true, whatever the count says.
   */
  sisterStoreAvailable?: boolean;
  /**
   * Goes into the link text: 1 gives "1 Nearby Store" and 3 gives "3 Nearby Stores".
   */
  numberOfSisterStoreAvailable?: number;
  item: CartProduct;
  /**
   * Replaces the plain text style of the other rows: only the "Not Available" text can be restyled
   * here.
   */
  style?: { unavailableLabel?: StyleProp<TextStyle> };
}

/** A press opens the nearby stores that have the part. */
export const BOPUSNearbyStores = ({
  sisterStoreAvailable,
  numberOfSisterStoreAvailable: count = 0,
  storeAddress,
  showIcon,
  size = 3,
  item,
  style,
}: NearbyStoresProps) =>
  sisterStoreAvailable ? (
    <Row icon={showIcon && <FulfillmentBOPUSIcon />}>
      <View style={styles.texts}>
        <FulfillmentUnavailable storeAddress={storeAddress} size={size} style={style?.unavailableLabel} />
        <View style={styles.clip}>
          <View style={styles.wrapping}>
            <Body size={size} bold color={colors.stateGreen} style={styles.afterBar}>
              Available near you
            </Body>
            <View style={styles.afterBar}>
              <Body aria-hidden size={size} color={colors.gray6} style={styles.bar}>
                |
              </Body>
              <NativeTouchable
                onPress={() => openNearbyStores(item)}
                attributes={{
                  testID: 'nearby-stores-link',
                  accessibilityRole: 'link',
                  hitSlop: { top: 14, bottom: 14 },
                }}
              >
                <Body size={size} underline color={colors.gray6}>
                  {`${count} Nearby Store${count > 1 ? 's' : ''}`}
                </Body>
              </NativeTouchable>
            </View>
          </View>
        </View>
      </View>
    </Row>
  ) : null;

interface CallToOrderProps {
  storeAddress?: string;
  /**
   * Put into the `tel:` link as it is. Without a number there is nothing to call, so the whole row
   * disappears, even if the address is known.
   */
  storePhone?: string;
}

/**
 * Uses the row style directly and not Row, because Row would put the warning icon into its box of
 * 16 by 16.
 */
export const CallToOrderAvailability = ({ storeAddress, storePhone }: CallToOrderProps) =>
  storePhone ? (
    <View style={styles.row}>
      <WarningIcon />
      <LinkButton
        title="Call to order"
        testID="call-to-order-link"
        linkTo={`tel:${storePhone}`}
        color={colors.black}
        style={styles.call}
        textStyle={styles.callText}
      />
      {!!storeAddress && (
        <Body size={3}>
          {' at '}
          <CapitalizedText text={storeAddress} />
        </Body>
      )}
    </View>
  ) : null;

/**
 * The negative margin, the indents and the width of the bar must all use this one value. The row
 * starts at -12 and each text is indented by 12, so a text at the start of a line sits at 0. Its
 * bar then lies from -12 to 0, outside the clipped area. On a shared line the bar fills the 12
 * points between the two texts.
 */
const BAR_WIDTH = 12;

/**
 * The 14 in `clip` equals the hitSlop of the nearby stores link, so change them together. Margin
 * and padding cancel out, so the row grows no taller.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, marginRight: 4 },
  texts: { flexShrink: 1 },
  inStock: { flexShrink: 1, marginRight: 16 },
  // Hides the "|" when the second text begins a new line. The padding leaves room for presses.
  clip: { overflow: 'hidden', marginVertical: -14, paddingVertical: 14 },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -BAR_WIDTH },
  afterBar: { marginLeft: BAR_WIDTH },
  bar: { position: 'absolute', left: -BAR_WIDTH, width: BAR_WIDTH, textAlign: 'center' },
  call: { marginLeft: 4 },
  callText: { fontSize: 12, lineHeight: 16 },
});
