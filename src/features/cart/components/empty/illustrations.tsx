/*
 * Two fixed drawings for empty lists, hidden from screen readers because they add nothing to the
 * text around them. Both use the same canvas, grey disc and ground line, so one can replace the
 * other without a shift. SVG paints in source order, so later shapes cover earlier ones.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';

/**
 * The white basket comes before its outline, which would otherwise be partly covered. The wheels
 * end at 121 + 8 = 129, just above the ground line.
 */
export const EmptyCartIllustration = () => (
  <Svg aria-hidden width={180} height={150} viewBox="0 0 180 150">
    <Circle cx={90} cy={70} r={66} fill={colors.gray1} />
    <Path d="M24 132h132" stroke={colors.gray8} strokeWidth={4} strokeLinecap="round" />
    <Path d="M60 50h78l-10 42H68z" fill={colors.white} />
    <Path
      d="M38 34h14l16 58h60l10-42H57M63 71h70M82 50l4 42M112 50l-3 42"
      fill="none"
      stroke={colors.black}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="M68 92l-5 15h66"
      fill="none"
      stroke={colors.black}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={76} cy={121} r={8} fill={colors.orange2} />
    <Circle cx={118} cy={121} r={8} fill={colors.orange2} />
  </Svg>
);

/**
 * The sheet ends at 26 + 106 = 132, right on the ground line. The orange marker comes last to lie
 * over its top edge.
 */
export const SavedListIllustration = () => (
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
