import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';

/** A list with a marker, and nothing on it yet. */
export const SavedListDrawing = () => (
  <Svg aria-hidden width={180} height={150} viewBox="0 0 180 150">
    <Circle cx={90} cy={70} r={66} fill={colors.gray1} />
    <Path d="M24 132h132" stroke={colors.gray8} strokeWidth={4} strokeLinecap="round" />
    <Rect
      x={54}
      y={26}
      width={72}
      height={106}
      rx={8}
      fill={colors.white}
      stroke={colors.black}
      strokeWidth={5}
    />
    <Path d="M68 82h44M68 98h44M68 114h26" stroke={colors.gray8} strokeWidth={5} strokeLinecap="round" />
    <Path d="M78 24h24v42l-12-10-12 10z" fill={colors.orange2} />
  </Svg>
);
