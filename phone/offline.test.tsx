import { goBack, press, findText, setNetwork, startApp } from './phone';

test('without a network, the start shows a message, and the shop opens once the network is back', async () => {
  setNetwork(false);
  await startApp('member with a vehicle and a store');
  await findText(/looks like/);
  // A Wi-Fi with a sign-in page, which already lets requests to the shop through.
  setNetwork(true, false);
  await press('RETRY');
  await findText(/Marcus/);
  setNetwork(true);
  await press('Shop');
  setNetwork(false);
  await findText('Network Error');
  expect(await goBack()).toBe(true);
});
