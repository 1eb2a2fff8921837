import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/components/kv-mobile-components/errors/ErrorBoundary';
import { ProfiledScreen } from '@/platform/vendors/dynatraceProfiler';
import { getScreenTitle } from '../documentTitle';
import { ScreenFailed } from '../screens/ScreenFailed';
import { ScreenFrame } from './ScreenFrame';

interface ScreenLayoutProps {
  route: { name: string; params?: object };
  options: { title?: string };
  navigation: { canGoBack: () => boolean; goBack: () => void };
  children: ReactElement;
}

/** What goes around every screen: each stack navigator takes it as its `screenLayout`. */
export const screenLayout = ({ route, options, navigation, children }: ScreenLayoutProps) => (
  <ProfiledScreen name={route.name}>
    <ScreenFrame title={getScreenTitle(options, route)}>
      <ErrorBoundary
        renderFailure={(retry) => (
          <ScreenFailed onRetry={retry} onBack={navigation.canGoBack() ? navigation.goBack : undefined} />
        )}
      >
        {children}
      </ErrorBoundary>
    </ScreenFrame>
  </ProfiledScreen>
);
