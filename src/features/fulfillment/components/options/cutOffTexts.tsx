/*
 * Renders the short texts beside a delivery method: by when to order, what delivery costs, and a
 * link to call the store. Times arrive as strings, are parsed, and are compared with the phone's
 * clock. Only `DeliveryCutOffText` renders itself again as time passes, through `useNow`. Each
 * component can return null when it has nothing to say.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, LinkButton } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import { dayjs } from '@/core/dayjs';
import { daysFromToday, parseDay } from '@/core/days';
import { toOrdinal } from '@/core/formatters';
import { FulfillmentState } from '../../state/fulfillmentRecords';
import { parseDateTime } from '../../state/parseDateTime';
import { CapitalizedText } from '../availability/CapitalizedText';

const MINUTE_MS = 60_000;
const TICK_MS = 10_000;

/**
 * Renders the calling component again every 10 seconds, so a displayed minute can lag by about one
 * tick. The cleanup stops the interval on unmount.
 */
function useNow() {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(timer);
  }, []);
  return now;
}

/**
 * Returns "Tomorrow, Mar 6th " or "by Fri, Mar 8". The date is the one at the place of delivery, as in the checkout.
 */
function formatDeliveryDay(text: string) {
  const day = parseDay(text);
  if (!day) return undefined;
  const date = dayjs(day);
  return daysFromToday(day) === 1
    ? `Tomorrow, ${date.format('MMM')} ${toOrdinal(date.date())} `
    : `by ${date.format('ddd, MMM D')}`;
}

/**
 * Rounds up to whole minutes before splitting off the hours, so "60mins" can't appear: 2 h 5 min
 * 30 s is 125.5 minutes, becomes 126, and gives " 2hrs and 6mins". Below one hour, the hours are
 * left out.
 */
function formatTimeLeft(milliseconds: number) {
  const minutes = Math.ceil(milliseconds / MINUTE_MS);
  const hours = Math.floor(minutes / 60);
  return ` ${hours > 0 ? `${hours}hrs and ` : ''}${minutes % 60}mins`;
}

interface DeliveryCutOffTextProps {
  /** Orders before this time arrive on the next day. */
  fullfillmentCutOffDate?: string;
  /** When the part arrives. */
  calculatedDate?: string;
}

/** Counts down to the cut-off time, and disappears after it. */
export function DeliveryCutOffText({ fullfillmentCutOffDate, calculatedDate = '' }: DeliveryCutOffTextProps) {
  // `useNow` is a hook, so it has to run before the early return below.
  const timeLeft = parseDateTime(fullfillmentCutOffDate).valueOf() - useNow();
  const day = formatDeliveryDay(calculatedDate);
  // The negated comparison also hides the text when `timeLeft` is NaN, which `timeLeft <= 0` would
  // let through.
  if (!(timeLeft > 0) || !day) return null;
  return (
    <Body testID="fulfillment-cut-off-date">
      {'Get it '}
      <Body bold color={colors.stateGreen}>
        {day}
      </Body>
      {' if you order within'}
      <Body bold color={colors.stateBlue}>
        {formatTimeLeft(timeLeft)}
      </Body>
    </Body>
  );
}

/**
 * Gives the cut-off as a clock time instead of a countdown. The no-break space keeps "2:00" and
 * "PM" on one line.
 */
export function SDDCutOffText({ fullfillmentCutOffDate }: { fullfillmentCutOffDate?: string }) {
  if (!fullfillmentCutOffDate) return null;
  const cutOff = parseDateTime(fullfillmentCutOffDate);
  // At the store, the next day may have begun already.
  const isToday = daysFromToday(cutOff.format('YYYY-MM-DD')) < 1;
  return (
    <Body testID="fulfillment-cut-off-date">
      {'Get it '}
      <Body bold color={colors.stateGreen}>
        {isToday ? 'Today ' : 'Tomorrow '}
      </Body>
      {'if you '}
      <Body bold color={colors.stateBlue}>
        {`order by ${cutOff.format('h:mm\u00A0A')}`}
      </Body>
    </Body>
  );
}

interface CallToStoreProps {
  storeAddress?: string;
  storePhone?: string;
}

export const CallToStore = ({ storeAddress, storePhone }: CallToStoreProps) =>
  storePhone ? (
    <View style={styles.call}>
      <LinkButton
        title="Call to order"
        testID="call-to-order-link"
        linkTo={`tel:${storePhone}`}
        color={colors.black}
      />
      {!!storeAddress && (
        <Body color={colors.gray5}>
          {' at '}
          <CapitalizedText text={storeAddress} />
        </Body>
      )}
    </View>
  ) : null;

/**
 * The amounts are fixed texts. A state other than these two, or none, shows nothing.
 */
export function FulfillmentDeliveryCost({ fulfillmentState }: { fulfillmentState?: FulfillmentState }) {
  if (fulfillmentState === FulfillmentState.SDD) return <Body>Starting at $7.49</Body>;
  if (fulfillmentState !== FulfillmentState.NDD) return null;
  return (
    <Body>
      <Body bold>FREE</Body>
      {' for orders over $35'}
    </Body>
  );
}

const styles = StyleSheet.create({
  call: { flexDirection: 'row', alignItems: 'center' },
});
