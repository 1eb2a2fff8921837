import { enter, goBack, press, findText, startApp } from './phone';

test('a guest signs in with a one-time code and sees their vehicle', async () => {
  const backEnd = await startApp();
  await findText('No Vehicle Selected');
  await press('Vehicle');
  await press(/^Sign in or Create Account/);
  await enter('Email Address or Username', 'marcus.bell@example.com');
  await press('Continue');
  await press('Email me a sign-in code');
  await press('Send Code');
  await findText('Welcome Back!');
  expect(await goBack()).toBe(true);
  await findText('Choose a Sign-In Option');

  await press('Send Code');
  await findText('Welcome Back!');
  await enter('Verification Code', /\d{6}/.exec(backEnd.messages().at(-1)!.text)![0]);
  await press('Sign in');
  await findText('2019 Honda');
});
