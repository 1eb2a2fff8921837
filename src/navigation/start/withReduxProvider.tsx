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

// By itself the query client knows only when a browser's page is seen again. A phone's app may stay open for a week.
focusManager.setEventListener((setFocused) => addAppStateListener((state) => setFocused(state === 'active')));

const isRestored = () => persistor.getState().bootstrapped;
const onRestored = (listener: () => void) => persistor.subscribe(listener);

/** Draws nothing until the kept part of the state is back. By the first drawing it mostly is: no empty page comes first. */
const PersistGate = ({ children }: { children: ReactNode }) =>
  useSyncExternalStore(onRestored, isRestored) ? children : null;

/** Puts a component into everything that the app's screens stand on. */
export const withReduxProvider = <Props extends object>(Component: ComponentType<Props>) => {
  // Without a network a query fails, as on a phone. A browser's would else wait for one without a word.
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
