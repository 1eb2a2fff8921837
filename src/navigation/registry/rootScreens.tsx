import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { StatusBar } from 'react-native';
import { UpcomingScreen } from '../screens/UpcomingScreen';
import { lazyScreen } from './lazyScreen';
import { fullModals, modals, sheets } from './registry';

type Screen = ComponentType<object>;

type GetId = (route: { params: object | undefined }) => string | undefined;

/** What the entries of all routes have in common: the routes differ in their parameters. */
interface AnyEntry {
  load?: () => Promise<unknown>;
  options?: StackNavigationOptions;
  getId?: (route: never) => string | undefined;
}

const toScreens = <Entry extends AnyEntry>(
  entries: Record<string, Entry>,
  withFrame: (Content: Screen, entry: Entry) => Screen = (Content) => Content,
) =>
  Object.entries(entries).map(([name, entry]) => {
    const { load, options, getId } = entry;
    const component = withFrame(load ? lazyScreen(load as () => Promise<Screen>) : UpcomingScreen, entry);
    return { name, component, options, getId: getId as GetId | undefined };
  });

const withStatusBar = (Content: Screen) =>
  function ModalScreen(props: object) {
    return (
      <>
        <StatusBar animated translucent={false} backgroundColor="white" barStyle="dark-content" />
        <Content {...props} />
      </>
    );
  };

export const fullModalsScreens = toScreens(fullModals);
export const modalScreens = toScreens(modals, withStatusBar);
export const bottomSheets = toScreens(sheets);
