/*
 * Renders a wrapped screen with a small store that has only the loading slice, and follows the
 * overlay as tags start and stop.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, Text } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { loadingReducer, startLoading, stopLoading } from './loading';
import { withConnectedLoadingScreen } from './withConnectedLoadingScreen';

test('only the tag GLOBAL shows the overlay, and the screen doesn’t get `loading`', () => {
  const store = createStore(combineReducers({ loading: loadingReducer }));
  const Screen = withConnectedLoadingScreen((props: { name: string }) => (
    <Text>{JSON.stringify(props)}</Text>
  ));
  render(
    <Provider store={store}>
      <Screen name="Home" />
    </Provider>,
  );
  const isBusy = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;

  // The screen prints all its props, so a `loading` passed on to it would change this text.
  expect(screen.getByText('{"name":"Home"}')).toBeTruthy();
  // `GLOBAL_CONFIG` begins with `GLOBAL`, so the next check fails if tags are compared by part of
  // their text.
  act(() => void store.dispatch(startLoading('GLOBAL_CONFIG')));
  expect(isBusy()).toBe(false);
  act(() => void store.dispatch(startLoading('GLOBAL')));
  expect(isBusy()).toBe(true);
  act(() => void store.dispatch(stopLoading('GLOBAL')));
  expect(isBusy()).toBe(false);
});
