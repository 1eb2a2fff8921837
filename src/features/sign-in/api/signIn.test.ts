import { setTimeout as wait } from 'node:timers/promises';
import { startTestShop } from '@/core/http/testShop';
import { isSomebodySignedIn } from '@/core/session/pageHeader';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { visitorSelector } from '@/core/session/userSlice';
import { store } from '@/core/store/store';
import { samplePassword } from '../../../../backend/world/customers';
import { signIn } from './signIn';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());

const marcus = { username: 'marcus.bell@example.com', password: samplePassword };
const elena = { username: 'elena.ruiz@example.com', password: samplePassword };

test('only the latest sign-in counts, even if an earlier one is answered after it', async () => {
  await shop.reset('guest');
  const beginSlowly = () => {
    shop.backEnd.reply({ path: '*/loginUser', delayMs: 200, times: 1 });
    return signIn(marcus).then(
      () => 'signed in',
      () => 'left',
    );
  };

  const first = beginSlowly();
  await wait(50);
  await expect(signIn({ ...elena, password: 'wrong' })).rejects.toThrow('401');
  expect(await first).toBe('left');
  expect(await isSomebodySignedIn()).toBe(false);

  const second = beginSlowly();
  await wait(50);
  await signIn(elena);
  expect(await second).toBe('left');
  await fetchAllUserData();
  expect(visitorSelector(store.getState())).toBe('signedIn');
  expect(store.getState().user.customerInfo).toMatchObject({ email: elena.username });
});
