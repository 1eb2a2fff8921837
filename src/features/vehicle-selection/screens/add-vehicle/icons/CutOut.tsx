import { type ReactNode, useId } from 'react';
import { G, Mask, Path, Rect } from 'react-native-svg';
import { Definitions } from '@/components/kv-mobile-components/icons/Definitions';

interface CutOutProps {
  /** What stands in front. */
  shape: string;
  /** How wide the room around it is. */
  gap: number;
  children: ReactNode;
}

/** Leaves its drawing out around a shape that stands in front of it, whatever colour lies below. */
export function CutOut({ shape, gap, children }: CutOutProps) {
  const id = useId();
  return (
    <>
      <Definitions>
        <Mask id={id} x={0} y={0} width={32} height={26} maskUnits="userSpaceOnUse">
          <Rect width={32} height={26} fill="white" />
          <Path d={shape} fill="black" stroke="black" strokeWidth={gap} strokeLinecap="round" />
        </Mask>
      </Definitions>
      <G mask={`url(#${id})`}>{children}</G>
    </>
  );
}
