/*
 * Renders both invitations and drives them with two things: loading tags dispatched to the real
 * store, and a spied survey check whose answer each test chooses. The spies sit on the shared
 * Qualtrics object, so the hook and QualtricsFeedback run for real in between. Answers arrive as
 * promises, so steps that depend on one are wrapped in an async act.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LOADING_TAGS } from '@/core/constants';
import { startLoading, stopLoading } from '@/core/store/loading';
import { store } from '@/core/store/store';
import { Orvex } from '@/design-system/orvex/Orvex';
import { Qualtrics } from '@/platform/vendors/qualtrics';
import { FeedbackButton } from './FeedbackButton';
import { FeedbackStaticButton } from './FeedbackStaticButton';
import { qualtricsProjectConfig } from './qualtricsProjectConfig';

const { interceptId } = qualtricsProjectConfig;
const evaluate = jest.spyOn(Qualtrics, 'evaluateIntercept');
const display = jest.spyOn(Qualtrics, 'displayIntercept');
const answerWith = (passed: boolean) => evaluate.mockResolvedValue({ passed });

const renderButton = (type: 'button' | 'link') =>
  render(
    <Orvex>
      <Provider store={store}>
        <FeedbackButton type={type} />
      </Provider>
    </Orvex>,
  );

test('the invitation waits for the configuration, and checks the survey again after each loading', async () => {
  answerWith(true);
  store.dispatch(startLoading(LOADING_TAGS.GLOBAL_CONFIG));
  renderButton('button');
  expect(screen.getByTestId('feedback-loader')).toBeOnTheScreen();
  expect(evaluate).not.toHaveBeenCalled();

  // The end of loading starts the first check, and the async act lets its answer arrive before the
  // press.
  await act(async () => store.dispatch(stopLoading(LOADING_TAGS.GLOBAL_CONFIG)));
  await act(async () => fireEvent.press(screen.getByTestId('feedback-button')));
  expect(display).toHaveBeenCalledWith(interceptId.embeddedFeedback);

  // A failed check counts as no survey due. The earlier answer was true, so only a second check,
  // started when the profile has loaded, can remove the card.
  evaluate.mockRejectedValue(new Error('no answer'));
  await act(async () => store.dispatch(startLoading(LOADING_TAGS.GET_PROFILE_DETAILS)));
  await act(async () => store.dispatch(stopLoading(LOADING_TAGS.GET_PROFILE_DETAILS)));
  expect(screen.queryByText('Your Opinion Matters')).toBeNull();
});

test('a screen reader reads the link as one text, and the link disappears when no survey is due', async () => {
  answerWith(false);
  renderButton('link');
  // The link is there although the answer will be false, because the hook assumes a survey is due
  // until it hears otherwise.
  expect(screen.getByRole('button', { name: 'Your opinion matters. Give us feedback' })).toBeOnTheScreen();
  // An empty act only lets the pending answer arrive and the component render again.
  await act(async () => {});
  expect(screen.queryByTestId('feedback-link')).toBeNull();
});

test('the floating button opens its own survey', async () => {
  answerWith(true);
  render(<FeedbackStaticButton interceptID="returns" />);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Survey Button' })));
  expect(display).toHaveBeenLastCalledWith('returns');

  answerWith(false);
  // The new ID gives the hook a new check function, which makes it ask again without a remount.
  await act(async () => screen.rerender(<FeedbackStaticButton interceptID="other" />));
  expect(screen.queryByText('Feedback')).toBeNull();
});
