import { fireEvent } from '@testing-library/react-native';
import { enter, findWebPage, press, findText, startApp } from './phone';

test('a new customer creates an account from the welcome screen and solves a captcha', async () => {
  const backEnd = await startApp('guest', { isFirstLaunch: true });
  await findText('Skip');
  await press('SIGN IN OR CREATE ACCOUNT');
  // The keyboard adds a space after an address that it completes.
  await enter('Email Address or Username', 'nora.new@example.com ');
  await press('Continue');
  await enter('First Name', 'Nora');
  await enter('Last Name', 'New');
  await enter('ZIP Code', '68102');
  await enter('Phone Number', '4025550142');
  await enter('Password', 'Wrench-99');
  await press('Join Now');
  backEnd.state.captchaTokens.add('human');
  fireEvent(await findWebPage(), 'message', { nativeEvent: { data: '{"verify":["human"]}' } });
  await findText('Welcome Nora!');
  await press('KEEP SHOPPING');
  await findText('Shop by Category');
  expect(backEnd.requests().map(({ body }) => (body as { email?: string })?.email)).toContain(
    'nora.new@example.com',
  );
});
