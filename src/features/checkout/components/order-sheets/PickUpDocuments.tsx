import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';

/** A picture of what to bring to the store: a photo ID, the card and the email. */
export const PickUpDocuments = () => (
  <Svg aria-hidden width={135} height={82} viewBox="0 0 135 82">
    <Rect
      x={38}
      y={4}
      width={60}
      height={40}
      rx={3}
      fill={colors.white}
      stroke={colors.black}
      strokeWidth={2}
    />
    <Path d="M39 6l29 21 29-21" fill="none" stroke={colors.orange2} strokeWidth={2} />
    <Rect
      x={3}
      y={30}
      width={62}
      height={42}
      rx={4}
      fill={colors.white}
      stroke={colors.black}
      strokeWidth={2}
    />
    <Circle cx={19} cy={46} r={6} fill={colors.orange2} />
    <Path d="M9 63a10 9 0 0 1 20 0z" fill={colors.orange2} />
    <Path d="M36 44h22M36 52h22M36 60h14" stroke={colors.gray5} strokeWidth={2} />
    <Rect x={70} y={38} width={62} height={40} rx={4} fill={colors.black} />
    <Path d="M70 48h62" stroke={colors.gray5} strokeWidth={7} />
    <Path d="M77 67h20" stroke={colors.white} strokeWidth={3} />
  </Svg>
);
