import type { StackNavigationOptions, StackScreenProps } from '@react-navigation/stack';
import type { ComponentType, FunctionComponent } from 'react';
import type { RootRoutes } from '../routes';

/** What the frames need of the properties that the stack gives every screen. */
export interface ScreenProps {
  navigation: { goBack: () => void };
}

export type Screen = FunctionComponent<ScreenProps>;

interface RegistryEntry<Name extends keyof RootRoutes> {
  load: () => Promise<ComponentType<StackScreenProps<RootRoutes, Name>>>;
  /** Where the route differs from its group. */
  options?: StackNavigationOptions;
  /** What makes two routes of this name different ones. */
  getId?: (route: { params: RootRoutes[Name] }) => string | undefined;
}

/** How the frame around a sheet differs from the usual one. */
export interface SheetFrameSettings {
  closeIconAccessibilityName?: string;
  isKeyboardAware?: boolean;
  hideCloseButton?: boolean;
  hardwareBackEnabled?: boolean;
  xIconColor?: string;
  showPanelHandle?: boolean;
}

export type RegistryEntries<Routes extends Partial<RootRoutes>> = {
  [Name in keyof Routes & keyof RootRoutes]: RegistryEntry<Name>;
};
export type SheetEntries<Routes extends Partial<RootRoutes>> = {
  [Name in keyof Routes & keyof RootRoutes]: RegistryEntry<Name> & SheetFrameSettings;
};
