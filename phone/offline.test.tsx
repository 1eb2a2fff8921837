import { goBack, press, see, setNetwork, startApp } from './phone';

test('a phone without a network says so at the start, and the shop opens once there is one', async () => {
  setNetwork(false);
  await startApp('member with a vehicle and a store');
  await see(/looks like/);
  // A Wi-Fi that wants a sign-in first, and lets the shop through.
  setNetwork(true, false);
  await press('RETRY');
  await see(/Marcus/);
  setNetwork(true);
  await press('Shop');
  setNetwork(false);
  await see('Network Error');
  expect(await goBack()).toBe(true);
});
