import { getCurrentAlert, pressAlertButton } from '../alert/alertQueue';
import { OneTrust } from './oneTrust';

const answer = (text: string) => {
  const button = getCurrentAlert()?.buttons.find((one) => one.text === text);
  if (!button) throw new Error(`No "${text}" to press.`);
  pressAlertButton(button);
};
const getStatuses = () =>
  Promise.all(['C0002', 'C0004'].map((category) => OneTrust.getConsentStatusForCategory(category)));

test('consents are asked for one by one, stored, and broadcast only for the allowed categories', async () => {
  const changes: unknown[] = [];
  OneTrust.setBroadcastAllowedValues(['C0002']);
  for (const category of ['C0002', 'C0004'])
    OneTrust.listenForConsentChanges(category, (...change) => changes.push(change));
  expect(await getStatuses()).toEqual([-1, -1]);
  expect(await OneTrust.shouldShowBanner()).toBe(true);

  OneTrust.showPreferenceCenterUI({});
  answer('Allow');
  answer("Don't allow");
  expect(getCurrentAlert()).toBeUndefined();
  expect(await getStatuses()).toEqual([1, 0]);
  expect(await OneTrust.shouldShowBanner()).toBe(false);

  OneTrust.showPreferenceCenterUI({});
  answer("Don't allow");
  answer('Cancel');
  expect(await getStatuses()).toEqual([0, 0]);
  expect(changes).toEqual([
    ['C0002', 1],
    ['C0002', 0],
  ]);
});
