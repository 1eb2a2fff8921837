import { Rect } from 'react-native-svg';
import ContentLoader from '@/components/kv-mobile-components/loading/ContentLoader';

const bars = [
  [16, 0, 100, 100],
  [128, 0, '60%', 14],
  [128, 21, '40%', 14],
  [128, 53, '40%', 12],
  [128, 84, '20%', 30],
  [128, 130, '60%', 22],
  [128, 164, '44%', 12],
  [128, 184, '44%', 12],
  [128, 215, '30%', 33],
  [240, 215, '30%', 33],
] as const;

export const ShelfItemSkeleton = () => (
  <ContentLoader animate height={290}>
    {bars.map(([x, y, width, height]) => (
      <Rect key={`${x} ${y}`} x={x} y={y} rx={3} width={width} height={height} />
    ))}
  </ContentLoader>
);
