import { enter, goBack, press, findText, waitUntilGone, startApp } from './phone';

test('a customer links a rewards account by its ID', async () => {
  await startApp('member');
  await press('Account');
  await press('Yes, I have rewards');
  await press('Enter my Id');
  await enter('Kestrova Rewards Member ID', '7104550012873316');
  await press('Continue');
  await press('Choose a security question');
  await press('What is your phone number on file?');
  await enter('Answer', '4025550199');
  await press('Confirm');
  await findText('Congrats!');
  await press('Add to Wallet');
  expect(await goBack()).toBe(true);
  await waitUntilGone('Congrats!');
  await waitUntilGone('Link Kestrova Rewards to your Online Account');
});
