/*
 * Example elements for the error components: a box with several errors, a replacement for a page,
 * a line in a list and a banner in a form. The handlers are empty, so a retry or a press on the
 * link changes nothing.
 */
import { StyleSheet, View } from 'react-native';
import LinkText from '../elements/LinkText';
import { AlertNotification } from './AlertNotification';
import ErrorsBox from './ErrorsBox';
import { ErrorStateView } from './ErrorStateView';
import { ListFailure } from './ListFailure';

/**
 * `screen` widens its content by 16 on both sides, which cancels the horizontal margin of 16 that
 * the tiles of `ErrorsBox` have by default. `tight` replaces those default margins altogether.
 */
const styles = StyleSheet.create({ screen: { marginHorizontal: -16 }, tight: { marginTop: 8 } });

export default {
  'errors of a screen': (
    <View style={styles.screen}>
      <ErrorsBox
        errors={[
          { id: 'GET_PROFILE', message: 'Hmm... Something went wrong. Please try again later.' },
          { id: 'GET_STORE', message: 'We can’t find that store.' },
        ]}
      />
    </View>
  ),
  'with a style of its own': (
    <ErrorsBox errors={[{ id: 'TERMS', message: 'Please accept the terms.' }]} style={styles.tight} />
  ),
  'in place of a page': <ErrorStateView onRetry={() => {}} />,
  'a line of a list': <ListFailure text="We couldn’t load more parts." onRetry={() => {}} />,
  'in a form': (
    <AlertNotification
      visible
      message="Batteries can’t be shipped to this address. Remove them from your cart, or pick them up at a store."
    >
      <LinkText title="View Cart" onPress={() => {}} />
    </AlertNotification>
  ),
};
