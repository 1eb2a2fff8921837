import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import { AccessibilityInfo } from 'react-native';
import { enter, press, findText, startApp, until } from './phone';

test('a customer pays by card and sees the confirmation', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const backEnd = await startApp('member who only has to pay');
  await press('Shop');
  await press('Cart, 2 items');
  await press('Checkout');
  await until(() => expect(announce).toHaveBeenCalledWith('Payment & Review'));
  expect(preventScreenCaptureAsync).not.toHaveBeenCalled();
  await enter('Card Number', '4111111111111111');
  expect(preventScreenCaptureAsync).toHaveBeenCalledTimes(1);
  await enter('Expiration Date format Month 2 digits Year 2 digits', '999');
  await enter('Security Code', '123');
  await press('Complete Purchase');
  expect(allowScreenCaptureAsync).not.toHaveBeenCalled();
  await findText('Thank you for your order!');
  await until(() => expect(allowScreenCaptureAsync).toHaveBeenCalledTimes(1));
  await until(() => expect(announce).toHaveBeenCalledWith('Thank you for your order!'));
  expect(backEnd.state.world.orders.at(-1)?.payments).toMatchObject([{ method: 'VISA', lastDigits: '1111' }]);
});
