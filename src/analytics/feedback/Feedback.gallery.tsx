/*
 * Lays out the feedback invitations as ready elements: card, link, loading state and floating
 * button. Replacing the method on the shared Qualtrics object is enough, because the components
 * reach it through QualtricsFeedback, which looks it up at each call. The FeedbackButton entries
 * need a Provider for their loading tags, while the floating button takes nothing from the store.
 */
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { LOADING_TAGS } from '@/core/constants';
import { store } from '@/core/store/store';
import { Qualtrics } from '@/platform/vendors/qualtrics';
import { FeedbackButton } from './FeedbackButton';
import { FeedbackStaticButton } from './FeedbackStaticButton';

// The gallery has no feedback service, so this makes every survey due.
Object.assign(Qualtrics, { evaluateIntercept: async () => ({ passed: true }) });

/**
 * Subscribing and dispatching still go to the real store, but each read reports the configuration
 * as loading, so the placeholder never gives way to the card.
 */
const busyStore = {
  ...store,
  getState: () => ({ ...store.getState(), loading: [LOADING_TAGS.GLOBAL_CONFIG] }),
};

const styles = StyleSheet.create({
  screen: { height: 200, padding: 16, borderWidth: 1, borderColor: colors.gray2 },
});

export default {
  card: (
    <Provider store={store}>
      <FeedbackButton type="button" />
    </Provider>
  ),
  'line at the end of a list': (
    <Provider store={store}>
      <FeedbackButton type="link" />
      <FeedbackButton type="link" fontSize={2} />
    </Provider>
  ),
  'while the app is loading': (
    <Provider store={busyStore}>
      <FeedbackButton type="button" />
    </Provider>
  ),
  'over a screen': (
    <View style={styles.screen}>
      <Body>{'Order 4711, ready for pickup at store 2107. '.repeat(8)}</Body>
      <FeedbackStaticButton interceptID="any" />
    </View>
  ),
};
