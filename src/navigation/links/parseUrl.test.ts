import { getDeepLinkInfo, setDeepLinkInfo } from '@/analytics/reporting/screenState';
import { setCustomCookie } from '@/core/cookies/cookies';
import { getCurrentAlert } from '@/platform/alert/alertQueue';
import { getSkuFromPDPUrl } from './getSkuFromPDPUrl';
import { parseUrl } from './parseUrl';

test('a link to the rewards tells a guest to sign in', async () => {
  const rewards = 'https://www.kestrova.example/rewards';
  await setCustomCookie({ userType: '7' });
  expect(await parseUrl('/rewards')).toBe(rewards);
  await setCustomCookie({ userType: '3' });
  expect(await parseUrl(rewards)).toBe('');
  expect(getCurrentAlert()).toMatchObject({
    title: 'Kestrova',
    message: 'You have been logged out. Please login into your account and check the rewards',
  });
});

test('a link works without "https://"', async () => {
  const page = 'https://www.kestrova.example/pdp/987';
  for (const host of ['', 'www.kestrova.example', 'kestrova.example'])
    expect(await parseUrl(`${host}/pdp/987`)).toBe(page);
  expect(await parseUrl('www.kestrova.example')).toBe('https://www.kestrova.example/home');
});

test('the next screen view reports the link and its campaign', async () => {
  const campaigns = { '/?cmpid=spring': 'spring', '/?cmpid=a&cmpid=b': undefined, '/?cmpid': undefined };
  for (const [link, cmpid] of Object.entries(campaigns)) {
    setDeepLinkInfo(null);
    await parseUrl(link);
    expect(getDeepLinkInfo().data).toEqual({ cmpid, deepLinking: true });
  }
});

test('the SKU is the first number in the last segment of the path', () => {
  const pages = { 'https://x/p/pads/987_0_0?q=1_2#a/b': '987', '/987_0_0/': '', '': '' };
  for (const [page, sku] of Object.entries(pages)) expect(getSkuFromPDPUrl(page)).toBe(sku);
});
