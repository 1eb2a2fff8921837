import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, memo, useCallback, useState } from 'react';
import { View } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { afterSplash } from '@/platform/splash';
import type { HomeBlock } from '../../state/homeBlocks';
import { CSStoreCard, CSStoreSavingsCard, CSUserCard, CSVehicleCard } from './customerBlocks';

/** These are there from the first picture on. */
const firstBlocks: Partial<Record<HomeBlock['kind'], ComponentType>> = {
  user: CSUserCard,
  savings: CSStoreSavingsCard,
  store: CSStoreCard,
  vehicle: CSVehicleCard,
};

/** How high the others are, about, until their code is there. */
const heights: Partial<Record<HomeBlock['kind'], number>> = {
  banner: 110,
  carousel: 284,
  categories: 440,
  recommendations: 330,
};

type Later = ComponentType<{ block: HomeBlock }>;
let loaded: Later | undefined;

/** What lies further down comes after the start. In a browser that may fail, and is tried again at each return to Home. */
function useLaterBlock(): Later | undefined {
  const [LaterBlock, setLaterBlock] = useState(() => loaded);
  useFocusEffect(
    useCallback(() => {
      if (loaded) return;
      afterSplash()
        .then(() => import('./LaterBlock'))
        .then((it) => {
          loaded = it.LaterBlock;
          setLaterBlock(() => loaded);
        })
        .catch(notifyAboutError);
    }, []),
  );
  return LaterBlock;
}

/**
 * Each block keeps its place and what it has loaded when others come or go around it. What changes elsewhere on Home
 * doesn't draw them anew.
 */
export const CSModularHandler = memo(({ blocks }: { blocks: readonly HomeBlock[] }) => {
  const LaterBlock = useLaterBlock();
  return blocks.map((block, index) => {
    const key = `${block.kind} ${blocks.slice(0, index).filter(({ kind }) => kind === block.kind).length}`;
    const FirstBlock = firstBlocks[block.kind];
    if (FirstBlock) return <FirstBlock key={key} />;
    if (LaterBlock) return <LaterBlock key={key} block={block} />;
    return <View key={key} style={{ height: heights[block.kind] }} />;
  });
});
