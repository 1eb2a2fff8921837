import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, memo, useCallback, useState } from 'react';
import { View } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { afterSplash } from '@/platform/splash';
import type { HomeBlock } from '../../state/homeBlocks';
import { CSStoreCard, CSStoreSavingsCard, CSUserCard, CSVehicleCard } from './customerBlocks';

/** These blocks are part of the first render. */
const initialBlocks: Partial<Record<HomeBlock['kind'], ComponentType>> = {
  user: CSUserCard,
  savings: CSStoreSavingsCard,
  store: CSStoreCard,
  vehicle: CSVehicleCard,
};

/** Approximate heights of the other blocks, used until their code has loaded. */
const heights: Partial<Record<HomeBlock['kind'], number>> = {
  banner: 110,
  carousel: 284,
  categories: 440,
  recommendations: 330,
};

type LazyBlockType = ComponentType<{ block: HomeBlock }>;
let loaded: LazyBlockType | undefined;

/** Loads the blocks further down after the start. In a browser this may fail, and is retried at each return to Home. */
function useLazyBlock(): LazyBlockType | undefined {
  const [LazyBlock, setLazyBlock] = useState(() => loaded);
  useFocusEffect(
    useCallback(() => {
      if (loaded) return;
      afterSplash()
        .then(() => import('./LazyBlock'))
        .then((module) => {
          loaded = module.LazyBlock;
          setLazyBlock(() => loaded);
        })
        .catch(notifyAboutError);
    }, []),
  );
  return LazyBlock;
}

/**
 * The keys let each block keep its state when others are added or removed. Memoized, because other changes on Home
 * shouldn't render the blocks again.
 */
export const CSModularHandler = memo(({ blocks }: { blocks: readonly HomeBlock[] }) => {
  const LazyBlock = useLazyBlock();
  return blocks.map((block, index) => {
    const key = `${block.kind} ${blocks.slice(0, index).filter(({ kind }) => kind === block.kind).length}`;
    const InitialBlock = initialBlocks[block.kind];
    if (InitialBlock) return <InitialBlock key={key} />;
    if (LazyBlock) return <LazyBlock key={key} block={block} />;
    return <View key={key} style={{ height: heights[block.kind] }} />;
  });
});
