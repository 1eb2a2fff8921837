import { focusManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type ComponentType, type ReactNode, useSyncExternalStore } from 'react';
import { Provider } from 'react-redux';
import { reportPerformance } from '@/analytics/reporting/performance';
import { persistor, store } from '@/core/store/store';
import { NotificationProvider } from '@/design-system/notification/NotificationProvider';
import { Orvex } from '@/design-system/orvex/Orvex';
import { addAppStateListener } from '@/platform/app-state';
import { KeyboardProvider } from '@/platform/keyboard';
import { Profiler } from '@/platform/vendors/dynatraceProfiler';

const STALE_MS = 180_000;

// The query client only notices when a browser's page is visible again. A phone's app needs this listener.
focusManager.setEventListener((setFocused) => addAppStateListener((state) => setFocused(state === 'active')));

const isRestored = () => persistor.getState().bootstrapped;
const onRestored = (listener: () => void) => persistor.subscribe(listener);

/** Waits for the stored part of the state. It is usually there before the first render, so no empty page appears. */
const PersistGate = ({ children }: { children: ReactNode }) =>
  useSyncExternalStore(onRestored, isRestored) ? children : null;

/** Wraps a component in all providers that the screens need. */
export const withReduxProvider = <Props extends object>(Component: ComponentType<Props>) => {
  // Without a network, queries fail as on a phone. By default they would wait silently in a browser.
  const queries = { staleTime: STALE_MS, networkMode: 'always' } as const;
  const queryClient = new QueryClient({ defaultOptions: { queries } });

  return function Root(props: Props) {
    return (
      <KeyboardProvider>
        <Orvex>
          <QueryClientProvider client={queryClient}>
            <NotificationProvider insets={{ bottom: 0 }}>
              <Provider store={store}>
                <PersistGate>
                  <Profiler useRenderTimeouts={false} onReportPrepared={reportPerformance}>
                    <Component {...props} />
                  </Profiler>
                </PersistGate>
              </Provider>
            </NotificationProvider>
          </QueryClientProvider>
        </Orvex>
      </KeyboardProvider>
    );
  };
};
