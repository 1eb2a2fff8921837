import { type ComponentType, type FunctionComponent, useEffect, useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { ScreenFailed } from '../screens/ScreenFailed';
import { ScreenLoading } from '../screens/ScreenLoading';

/**
 * `load: () => loadCart().then(thenPreload(loadCheckout))` also loads the code of the next screen. If that fails, the next
 * screen tries again when it opens.
 */
export const thenPreload =
  (loadNext: () => Promise<unknown>) =>
  <Screen,>(screen: Screen): Screen => {
    loadNext().catch(() => {});
    return screen;
  };

/**
 * A screen whose code loads when it is first opened. Unlike with `React.lazy`, the customer can try again if that fails in a
 * browser without a network.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): FunctionComponent<Props> & { preload: () => Promise<void> } {
  let Screen: ComponentType<Props> | undefined;
  const loadScreen = async () => {
    Screen = await load();
  };

  function LazyScreen(props: Props) {
    const [attempt, setAttempt] = useState(0);
    const [progress, setProgress] = useState<'loading' | 'loaded' | 'failed'>(Screen ? 'loaded' : 'loading');

    useEffect(() => {
      if (Screen) return;
      loadScreen().then(
        () => setProgress('loaded'),
        (error: unknown) => {
          notifyAboutError(error);
          setProgress('failed');
        },
      );
    }, [attempt]);

    if (Screen) return <Screen {...props} />;
    if (progress === 'loading') return <ScreenLoading />;
    const retry = () => {
      setProgress('loading');
      setAttempt(attempt + 1);
    };
    const { navigation } = props as { navigation?: { goBack: () => void } };
    return (
      <ScreenFailed
        title="This page didn't load"
        text="Please check your internet connection."
        retryLabel="Retry"
        onRetry={retry}
        onBack={navigation?.goBack}
      />
    );
  }
  // If this fails, opening the screen tries again and reports the error.
  const preload = () => loadScreen().catch(() => {});
  return Object.assign(LazyScreen, { preload });
}
