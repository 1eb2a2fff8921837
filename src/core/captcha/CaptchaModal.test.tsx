/*
 * Plays the captcha page's part by sending messages to the web view, and checks how the promise
 * from getToken settles. A message is JSON text whose keys name events and whose values list their
 * arguments. The show helper renders the modal and returns its handle, and emit sends a message to
 * the page that is open.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { REQUEST_TIMEOUT_MS } from '@/core/withTimeout';
import { WebView } from '@/platform/web-view';
import { CaptchaModal } from './CaptchaModal';
import type { CaptchaHandle } from './useCaptchaPage';

const onClose = jest.fn();

// The first web view checks whether the system has one. The tests below need the result.
beforeAll(async () => {
  render(<WebView source={{ html: '' }} />);
  await act(async () => {});
});

function show(size: 'invisible' | 'normal' = 'invisible') {
  onClose.mockClear();
  const ref = createRef<CaptchaHandle>();
  render(<CaptchaModal ref={ref} size={size} baseUrl="https://shop.example" onClose={onClose} />);
  // The promise leaves act through a variable. If the callback returned it, act would wait for a
  // token that only a later message can bring.
  const getToken = () => {
    let token: ReturnType<CaptchaHandle['getToken']>;
    act(() => {
      token = ref.current!.getToken();
    });
    return token!;
  };
  return { handle: ref.current!, getToken };
}

/**
 * Gives null instead of throwing while the modal is hidden, so tests can also check that it has
 * closed.
 */
const page = () => screen.queryByTestId('captcha');
const emit = (data: string) => fireEvent(page()!, 'message', { nativeEvent: { data } });

// If one message holds both events, the token counts, even though "close" comes first.
test.each([
  ['{"verify":["abc"]}', { token: 'abc' }],
  ['{"verify":[]}', { token: '' }],
  ['{"close":[],"verify":["abc"]}', { token: 'abc' }],
  ['{"close":[]}', undefined],
])('after the message %s the result is %p', async (message, result) => {
  const token = show().getToken();
  emit(message);
  await expect(token).resolves.toEqual(result);
  expect(page()).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the vendor’s error and an invalid message reject the token', async () => {
  const { getToken } = show();
  const refused = getToken();
  emit('{"error":["no connection"]}');
  // The promise is rejected with the list of arguments itself, not with an Error.
  await expect(refused).rejects.toEqual(['no connection']);

  const unread = getToken();
  emit('<html>');
  await expect(unread).rejects.toBeInstanceOf(SyntaxError);
  expect(page()).not.toBeNull();
});

test('the back button and a newer request resolve the token to undefined', async () => {
  const { handle, getToken } = show();
  const first = getToken();
  const second = getToken();
  await expect(first).resolves.toBeUndefined();

  act(() => handle.close());
  await expect(second).resolves.toBeUndefined();
  act(() => handle.close());
  // Neither the replaced request nor the second close has called onClose again.
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the visible box stays when the customer closes the challenge', () => {
  void show('normal').getToken();
  emit('{"close":[]}');
  expect(page()).not.toBeNull();
});

test('the captcha times out, but not while the customer solves it', async () => {
  jest.useFakeTimers();
  const { getToken } = show();
  const solved = getToken();
  emit('{"load":[]}');
  emit('{"challenge":[]}');
  // The challenge has begun, so this minute of solving does not reject the request.
  act(() => jest.advanceTimersByTime(60_000));
  emit('{"verify":["abc"]}');
  await expect(solved).resolves.toEqual({ token: 'abc' });

  const unanswered = getToken();
  emit('{"load":[]}');
  // Loading the page alone doesn't end the time limit: without a challenge, the request is
  // rejected and the modal closes.
  act(() => jest.advanceTimersByTime(REQUEST_TIMEOUT_MS));
  await expect(unanswered).rejects.toThrow('in time');
  expect(page()).toBeNull();
  jest.useRealTimers();
});
