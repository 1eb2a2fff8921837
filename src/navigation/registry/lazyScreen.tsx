import { type ComponentType, type FunctionComponent, useEffect, useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { ScreenFailed } from '../screens/ScreenFailed';
import { ScreenLoading } from '../screens/ScreenLoading';

/**
 * `load: () => loadCart().then(thenPreload(loadCheckout))` has the code of the next screen at hand before it is wanted. If it
 * can't be had now, the next screen asks again.
 */
export const thenPreload =
  (loadNext: () => Promise<unknown>) =>
  <Screen,>(screen: Screen): Screen => {
    loadNext().catch(() => {});
    return screen;
  };

/**
 * A screen whose code loads when it is first opened. In a browser that may fail for lack of a network, and can then be
 * tried again, which `React.lazy` wouldn't do.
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
  // Where it fails, opening the screen tries again and tells.
  const preload = () => loadScreen().catch(() => {});
  return Object.assign(LazyScreen, { preload });
}
