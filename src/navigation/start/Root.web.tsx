import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Orvex } from '@/design-system/orvex/Orvex';
import { useBackListener } from '@/platform/back';
import { loadShop } from '@/platform/bundles/loadShop';
import { pageAddress } from '@/platform/links/pageAddress';
import { lazyScreen } from '../registry/lazyScreen';
import type { RouteNames, TabRoutes } from '../routes';
import { HomePage } from '../screens/HomePage';
import { ChosenVehicleCard } from '../screens/ChosenVehicleCard';
import { ScreenLoading } from '../screens/ScreenLoading';
import { TabButtons } from '../tabs/TabButtons';
import { startShop } from './startShop';

const tabNames: RouteNames<TabRoutes> = {
  HomeTab: true,
  ShopTab: true,
  StoreTab: true,
  VehicleTab: true,
  AccountTab: true,
};
const tabs = Object.keys(tabNames).map((name) => ({ name }));

const findButtons = () => [...document.querySelectorAll<HTMLElement>('[role="button"]')];

/**
 * Whichever button of the preview the customer presses is pressed in the shop, as soon as that stands in its place. True
 * while one waits.
 */
function useEarlyPress(): boolean {
  const label = useRef('');
  const [isWaiting, setIsWaiting] = useState(false);
  useLayoutEffect(() => {
    const note = ({ target }: MouseEvent) => {
      const button = findButtons().find((it) => it.contains(target as Node));
      if (!button) return;
      label.current = button.textContent;
      setIsWaiting(true);
    };
    addEventListener('click', note, true); // a pressed button keeps it to itself
    return () => removeEventListener('click', note, true);
  }, []);
  useEffect(
    () => () => {
      const button = label.current && findButtons().find(({ textContent }) => textContent === label.current);
      if (!button) return;
      button.focus();
      button.click();
    },
    [],
  );
  return isWaiting;
}

/** Home as it looks before anything is known of the customer. */
function HomePreview() {
  const isWaiting = useEarlyPress();
  useBackListener(() => false); // the browser's back button counts from the first press on
  return (
    <Orvex>
      <View style={styles.root}>
        <HomePage>
          <ChosenVehicleCard />
        </HomePage>
        <TabButtons routes={tabs} focusedRoute={tabs[0]} />
      </View>
      {isWaiting && (
        <View style={styles.waiting}>
          <ScreenLoading />
        </View>
      )}
    </Orvex>
  );
}

const nextFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/**
 * A browser fetches the app's code at each start, and draws with the one thread that runs it. So it shows Home as soon as
 * it has the little that this takes, and starts the shop behind. A link may lead elsewhere: the splash screen waits for it.
 */
export const Root = lazyScreen(
  async () => {
    if (!pageAddress) await nextFrame();
    await loadShop();
    return startShop();
  },
  pageAddress ? () => null : HomePreview,
);

const styles = StyleSheet.create({
  root: { flex: 1 },
  waiting: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
