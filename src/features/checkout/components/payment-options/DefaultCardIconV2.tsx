/*
 * Draws a bank card in a single path, where the inner outline runs backwards to cut a hole and the
 * stripes are filled again inside it. An empty fill also gets the default grey.
 */
import { Path, Svg } from '@/platform/svg';

export const DefaultCardIconV2 = ({ fill }: { fill?: string }) => (
  <Svg aria-hidden viewBox="0 0 24 18" width={24} height={18}>
    <Path
      d="M2 0h20a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-20a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2zM2 2v14h20v-14zM2 4h20v3h-20zM4 11h5v2h-5zM11 11h3v2h-3z"
      fill={fill || '#484848'}
    />
  </Svg>
);
