/*
 * Checks the cut-off texts against a fixed clock, and the option cards for selection and stock.
 * The texts depend on two time zones, so each case sets the system time before it renders. Los
 * Angeles is two hours behind Omaha here: noon on the phone is 14:00 at the store. The card test
 * passes its options through `prepareFulfillmentOptions` first and renders within the store's
 * provider.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { prepareFulfillmentOptions } from '../../state/fulfillmentOptions';
import type { SkuFulfillmentOption } from '../../state/fulfillmentRecords';
import { DeliveryCutOffText, SDDCutOffText } from './cutOffTexts';
import { FulfillmentOptionsGroup } from './FulfillmentOptionsGroup';

// The phone is in the time zone of Los Angeles, the stores in that of Omaha.
test.each([
  [
    '2027-03-05T12:00:00',
    '2027-03-05T16:05:30-06:00',
    '2027-03-06T12:00:00-06:00',
    'Tomorrow, Mar 6th  if you order within 2hrs and 6mins',
  ],
  [
    '2027-03-05T12:00:00',
    '2027-03-05T14:00:45-06:00',
    '2027-03-08T12:00:00-06:00',
    'by Mon, Mar 8 if you order within 1mins',
  ],
  [
    '2027-03-05T12:00:00',
    '2027-03-05T15:59:30-06:00',
    '2027-03-06T12:00:00-06:00',
    'Tomorrow, Mar 6th  if you order within 2hrs and 0mins',
  ],
  [
    '2027-12-31T23:30:00',
    '2028-01-01T02:00:00-06:00',
    '2028-01-01T12:00:00-06:00',
    'Tomorrow, Jan 1st  if you order within 30mins',
  ],
])('at %s, a cut-off at %s promises %s', (now, cutOff, delivery, text) => {
  // A date and time without an offset is read as local time, so this is the phone's clock, while
  // the cut-offs carry an offset of their own.
  jest.setSystemTime(new Date(now));
  render(<DeliveryCutOffText fullfillmentCutOffDate={cutOff} calculatedDate={delivery} />);
  expect(screen.getByTestId('fulfillment-cut-off-date')).toHaveTextContent(`Get it ${text}`, {
    // Keeps the text as it is. The default normalizer would collapse the two spaces after "6th".
    normalizer: (it: string) => it,
  });
});

test('shows nothing after the cut-off, and times in the time zone of the phone', () => {
  jest.setSystemTime(new Date('2027-03-05T12:00:00'));
  render(
    <DeliveryCutOffText
      fullfillmentCutOffDate="2027-03-05T14:00:00-06:00"
      calculatedDate="2027-03-06T12:00:00-06:00"
    />,
  );
  // The cut-off, 14:00 at -06:00, is exactly noon on the phone. With no time left, the text is
  // already gone.
  expect(screen.toJSON()).toBeNull();
  render(<SDDCutOffText fullfillmentCutOffDate="2027-03-05T16:00:00-0600" />);
  expect(screen.getByTestId('fulfillment-cut-off-date')).toHaveTextContent(
    'Get it Today if you order by 2:00 PM',
  );
  // At the store, the next day has begun.
  jest.setSystemTime(new Date('2027-03-04T22:30:00'));
  // It is 22:30 on March 4 on the phone but 00:30 on March 5 in Omaha. The text still says
  // "Tomorrow", because the phone's day decides.
  screen.rerender(<SDDCutOffText fullfillmentCutOffDate="2027-03-05T16:00:00-0600" />);
  expect(screen.getByTestId('fulfillment-cut-off-date')).toHaveTextContent(
    'Get it Tomorrow if you order by 2:00 PM',
  );
});

const option = (fulfillmentTypeId: number, availableQty: number) =>
  ({
    fulfillmentTypeId,
    groupTypeId: fulfillmentTypeId === 108 ? 108 : 101,
    available: true,
    availableQty,
  }) as SkuFulfillmentOption;

// Types 101 and 104 both appear as "Home Delivery", so the name alone can't tell the cards apart.
// Pickup has 2 in stock for a quantity of 3, which disables its card.
test('selects the pressed card, even if there are two home deliveries', () => {
  const choose = jest.fn();
  const fulfillmentOptions = prepareFulfillmentOptions([option(108, 2), option(101, 4), option(104, 9)]);
  render(
    <Provider store={store}>
      <FulfillmentOptionsGroup
        item={{ name: 'Brake Pads', skuNumber: '4711', fulfillmentOptions }}
        itemQuantity={3}
        selected={fulfillmentOptions.at(-1)}
        onShippingTypeChange={choose}
      />
    </Provider>,
  );
  fireEvent.press(screen.getAllByRole('radio', { name: 'Home Delivery' })[1]!);
  // Comparing the whole list of calls also proves that there was exactly one.
  expect(choose.mock.calls).toEqual([[fulfillmentOptions.at(-1)]]);
  expect(screen.getByRole('radio', { name: 'In-Store Pickup' })).toBeDisabled();
});
