/*
 * Draws three sliders as one path, so a single fill colours lines and knobs alike.
 */
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';

const WIDTH = 26;
/** Each bar leaves room for its knob. */
const drawSlider = (y: number, knob: number) =>
  `M0 ${y - 1}H${knob - 4}v2H0zM${knob + 4} ${y - 1}H${WIDTH}v2H${knob + 4}z` +
  `M${knob - 2.5} ${y}a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0z`;
/**
 * The lowest knob, at 14.5 with a radius of 2.5, ends exactly at the view box height of 17.
 */
const SLIDERS = drawSlider(2.5, 18) + drawSlider(8.5, 8) + drawSlider(14.5, 14);

export const getSettingsIcon = (active = false) => (
  <Svg viewBox="0 0 26 17" width={WIDTH} height={17} aria-hidden>
    <Path d={SLIDERS} fill={active ? colors.gray1 : colors.black} />
  </Svg>
);
