import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { reportPerformance } from '@/analytics/reporting/performance';
import { persistor, store } from '@/core/store/store';
import { NotificationProvider } from '@/design-system/notification/NotificationProvider';
import { Orvex } from '@/design-system/orvex/Orvex';
import { KeyboardProvider } from '@/platform/keyboard';
import { Profiler } from '@/platform/vendors/dynatraceProfiler';

const STALE_MS = 180_000;

/** Puts a component into everything that the app's screens stand on. */
export const withReduxProvider = <Props extends object>(Component: ComponentType<Props>) => {
  const queryClient = new QueryClient({ defaultOptions: { queries: { staleTime: STALE_MS } } });

  return function Root(props: Props) {
    return (
      <KeyboardProvider>
        <Orvex>
          <QueryClientProvider client={queryClient}>
            <NotificationProvider insets={{ bottom: 0 }}>
              <Provider store={store}>
                <PersistGate persistor={persistor}>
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
