import type { ReactElement } from 'react';
import { ProfiledScreen } from '@/platform/vendors/dynatraceProfiler';
import { ScreenFrame } from './ScreenFrame';

interface ScreenLayoutProps {
  route: { name: string };
  children: ReactElement;
}

/** What goes around every screen: each stack navigator takes it as its `screenLayout`. */
export const screenLayout = ({ route, children }: ScreenLayoutProps) => (
  <ProfiledScreen name={route.name}>
    <ScreenFrame>{children}</ScreenFrame>
  </ProfiledScreen>
);
