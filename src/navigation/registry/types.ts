import type { StackNavigationOptions, StackScreenProps } from '@react-navigation/stack';
import type { ComponentType, FunctionComponent } from 'react';
import type { RootRoutes } from '../routes';

/** The props that the frames around the screens need. */
export interface ScreenProps {
  navigation: { goBack: () => void };
}

export type Screen = FunctionComponent<ScreenProps>;

interface RegistryEntry<Name extends keyof RootRoutes> {
  load: () => Promise<ComponentType<StackScreenProps<RootRoutes, Name>>>;
  /** Replaces options of the group. */
  options?: StackNavigationOptions;
  /** Routes with the same name but different ids are different screens. */
  getId?: (route: { params: RootRoutes[Name] }) => string | undefined;
}

/** Optional settings for the frame of a sheet. */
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
