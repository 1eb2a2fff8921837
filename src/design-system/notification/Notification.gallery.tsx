/*
 * Exports samples of the banners by name. The first two groups render `Notification` itself, which
 * has no timer, so they stay on the screen. The `queue` sample goes through `NotificationProvider`
 * instead: its buttons call `show` and `hide`, and the banners slide in and out.
 */
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { View } from 'react-native';
import { Button } from '../button/Button';
import { LightAndDark } from '../gallery/LightAndDark';
import { Link } from '../link/Link';
import { types } from './notificationTypes';
import { Notification } from './Notification';
import { useNotification } from './NotificationContext';
import { NotificationProvider } from './NotificationProvider';

/**
 * Does nothing, but must be passed, as a banner shows its close button and its call to action only
 * when they have a handler.
 */
const close = () => {};

/**
 * Must be rendered inside `NotificationProvider`, as `show` and `hide` throw without it.
 */
function Queue() {
  const { show, hide } = useNotification();
  // The id that `show` returned for the lasting snack-bar. Its timeout of 0 starts no timer, so
  // the last button needs this id to hide it.
  const [lasting, setLasting] = useState('');
  return (
    <View style={{ gap: 8, paddingTop: 120 }}>
      <Button onPress={() => show({ type: 'snack-bar', text: 'Added to your garage', timeout: 2000 })}>
        Snack-bar
      </Button>
      <Button
        onPress={() =>
          show({
            type: 'success',
            position: 'top',
            title: 'Saved',
            text: 'Your address is up to date.',
            onClose: close,
          })
        }
      >
        Banner at the top
      </Button>
      <Button onPress={() => setLasting(show({ type: 'snack-bar', text: 'Network Error', timeout: 0 }))}>
        Lasting
      </Button>
      <Button variant="secondary" onPress={() => hide(lasting)}>
        Hide it
      </Button>
    </View>
  );
}

export default {
  types: (
    <LightAndDark>
      {types.map((type) => (
        <Notification
          key={type}
          type={type}
          title={type === 'snack-bar' ? undefined : 'This part does not fit'}
          text="Choose another vehicle, or see what fits your 2019 Honda Civic."
          onClose={close}
        />
      ))}
    </LightAndDark>
  ),
  'with something to do': (
    <LightAndDark>
      <Notification type="snack-bar" text="Moved to saved for later" ctaLabel="Undo" ctaOnPress={close} />
      <Notification
        type="info"
        text="New prices"
        ctaLabel="See them"
        ctaOnPress={close}
        ctaType="link"
        onClose={close}
      />
      <Notification
        type="error"
        text={
          <>
            No account has this e-mail address. <Link>Create one</Link>
          </>
        }
      />
    </LightAndDark>
  ),
  queue: (
    <View style={{ height: 600 }}>
      <SafeAreaProvider>
        <NotificationProvider>
          <Queue />
        </NotificationProvider>
      </SafeAreaProvider>
    </View>
  ),
};
