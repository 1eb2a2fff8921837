import { goBack, press, see, startApp } from './phone';

test('a product page opens its photos, its videos and the other parts for the job', async () => {
  await startApp('guest with a vehicle and a store');
  await press('Shop');
  await press('Brake Pads');
  await press('Granite Stop Ceramic Brake Pads, Front');
  await see('Product Description');
  await see('Price');

  await press('Enlarge the pictures');
  await see('Pinch or double tap to see more detail.');
  await press('Close');
  await press('Play the videos');
  await see('Tap to play video');
  await press('Close');

  await press(/^SUBTOTAL/);
  await see(/Product quantity may need to be increased/);
  expect(await goBack()).toBe(true);
  await see('14 Results ');
});
