import type { StackNavigationOptions } from '@react-navigation/stack';
import { UpcomingScreen } from '../screens/UpcomingScreen';
import { BelowStatusBar } from './BelowStatusBar';
import { lazyScreen } from './lazyScreen';
import { loadSheet } from './loadSheet';
import { fullModals, modals, sheets } from './registry';
import type { Screen, ScreenProps } from './types';

type GetId = (route: { params: object | undefined }) => string | undefined;

/** What the entries of all routes have in common: the routes differ in their parameters. */
interface AnyEntry {
  load?: () => Promise<unknown>;
  options?: StackNavigationOptions;
  getId?: (route: never) => string | undefined;
}

const toScreens = <Entry extends AnyEntry>(
  entries: Record<string, Entry>,
  toComponent: (entry: Entry) => Screen,
) =>
  Object.entries(entries).map(([name, entry]) => ({
    name,
    component: toComponent(entry),
    options: entry.options,
    getId: entry.getId as GetId | undefined,
  }));

const toScreen = ({ load }: AnyEntry): Screen =>
  load ? lazyScreen(load as () => Promise<Screen>) : UpcomingScreen;

function toModal(entry: AnyEntry): Screen {
  const Content = toScreen(entry);
  return function Modal(props: ScreenProps) {
    return (
      <BelowStatusBar>
        <Content {...props} />
      </BelowStatusBar>
    );
  };
}

export const fullModalsScreens = toScreens(fullModals, toScreen);
export const modalScreens = toScreens(modals, toModal);
export const bottomSheets = toScreens(sheets, (entry) =>
  lazyScreen(() => loadSheet((entry.load ?? (async () => UpcomingScreen)) as () => Promise<Screen>, entry)),
);
