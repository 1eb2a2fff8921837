import { PermissionsAndroid } from 'react-native';
import { followLink, press, findText, waitUntilGone, startApp } from './phone';

test('links open their screens, at the first launch and in the running app', async () => {
  followLink('https://www.kestrova.example/p/brake-pads/97392634_0_0');
  await startApp('guest', { isFirstLaunch: true });
  await press('Skip');
  await findText(/Granite Stop Ceramic Brake Pads, Front/);

  followLink('https://www.kestrova.example/home/Notification');
  const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  await press('ENABLE NOTIFICATION');
  await waitUntilGone('STAY CONNECTED');
  expect(request).toHaveBeenCalledWith('android.permission.POST_NOTIFICATIONS');

  followLink('https://www.kestrova.example/cart');
  await findText(/Your cart is empty/i);
});
