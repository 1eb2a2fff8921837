import type { ReactElement } from 'react';
import { ProfiledScreen } from '@/platform/vendors/dynatraceProfiler';
import { getScreenTitle } from '../documentTitle';
import { ScreenFrame } from './ScreenFrame';

interface ScreenLayoutProps {
  route: { name: string };
  options: { title?: string };
  children: ReactElement;
}

/** What goes around every screen: each stack navigator takes it as its `screenLayout`. */
export const screenLayout = ({ route, options, children }: ScreenLayoutProps) => (
  <ProfiledScreen name={route.name}>
    <ScreenFrame title={getScreenTitle(options, route)}>{children}</ScreenFrame>
  </ProfiledScreen>
);
