import { goBack, press, see, setNetwork, startApp } from './phone';

test('a phone without a network says so at the start, and the shop opens once there is one', async () => {
  setNetwork(false);
  await startApp('member with a vehicle and a store');
  await see(/looks like/);
  setNetwork(true);
  await press('RETRY');
  await see(/Marcus/);
  setNetwork(false);
  await see('Network Error');
  await press('Shop');
  expect(await goBack()).toBe(true);
});
