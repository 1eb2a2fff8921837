/*
 * Checks how the server's texts become typed flags and how the reducer merges a partial update.
 * The tables cover the edge cases of each kind of reader: versions, codes, whole numbers and
 * switches.
 */
import { FETCH_GLOBAL_CONFIG, globalConfigReducer, initialState, mapGlobalConfigFlags } from './globalConfig';

// The running version is 25.3.0.
test.each([
  ['', true, false],
  ['25.3', true, true],
  ['25.3.0', true, true],
  ['9.12', true, true],
  ['25.3.1', false, false],
  ['25.10', false, false],
  ['26', false, false],
  ['false', false, false],
])(
  'the minimum version %p: a feature with a default is on: %p, one without: %p',
  (version, byDefault, other) => {
    // Both features get the same text, but only PayPal has a default version, so the first row
    // tells them apart. Parts are compared as numbers: 9.12 is below 25.3.0, while 25.10 is above
    // it because 10 is more than 3.
    expect(
      mapGlobalConfigFlags({ MIN_PAYPAL_ANDROID_VERSION: version, MIN_GOOGLE_PAY_VERSION: version }),
    ).toMatchObject({ paypalEnabled: byDefault, googlepayEnabled: other });
  },
);

// Numbers are read from the leading digits, so "45 min" gives 45, while "soon" has none and gives
// the default 30. Codes and switches must match exactly, including upper and lower case.
test.each([
  ['DEFAULT_FULFILLMENT_OPTION', 'BOPUS', 'defaultFulfillmentOption', 108],
  ['DEFAULT_FULFILLMENT_OPTION', 'STH', 'defaultFulfillmentOption', 101],
  ['DEFAULT_FULFILLMENT_OPTION', 'bopus', 'defaultFulfillmentOption', undefined],
  ['GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES', '0', 'globalConfigsExpireAfterMinutes', 0],
  ['GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES', '45 min', 'globalConfigsExpireAfterMinutes', 45],
  ['GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES', 'soon', 'globalConfigsExpireAfterMinutes', 30],
  ['SAVED_ORDER_ITEM_THRESHOLD', '60', 'savedOrderItemThreshold', 60],
  ['SAVED_ORDER_ITEM_THRESHOLD', '', 'savedOrderItemThreshold', 50],
  ['ENABLE_WARRANTY_V2', 'true', 'warrantyV2Enabled', true],
  ['ENABLE_WARRANTY_V2', 'TRUE', 'warrantyV2Enabled', false],
] as const)('%s %p gives %s %p', (key, text, field, value) => {
  expect(mapGlobalConfigFlags({ [key]: text })[field]).toBe(value);
});

test('an update with a few fields does not change the others', () => {
  const full = globalConfigReducer(initialState, {
    type: FETCH_GLOBAL_CONFIG,
    payload: mapGlobalConfigFlags({ YEXT_URL: 'https://stores.example/' }),
  });
  const payload = { customerLookupEnabled: false, minAndroidVersionNumber: '3.2.0' };

  // The two fields of the payload win and all others stay as the full reply left them.
  expect(globalConfigReducer(full, { type: FETCH_GLOBAL_CONFIG, payload })).toEqual({ ...full, ...payload });
});
