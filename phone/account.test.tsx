import { answerDialog, goBack, press, findText, waitUntilGone, startApp } from './phone';

test('a customer opens the profile and deletes the account', async () => {
  await startApp('member with a vehicle and a store');
  await press('Account');
  await press('View Profile');
  await findText('(402) 555-0128');
  await press('Delete Account');
  await press('YES, DELETE ACCOUNT');
  await answerDialog(/This can’t be undone/, 'Delete');
  await findText('We’re sad to see you go');
  expect(await goBack()).toBe(true);
  await findText('Track My Order');
  await waitUntilGone(/Marcus/);
});
