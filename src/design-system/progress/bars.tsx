/*
 * Draws the bars of a progress indicator as SVG paths. Each outline joins a start, which runs from
 * the bottom edge to the top, to an end, which continues along the top and closes the shape.
 */
import Svg, { Path } from 'react-native-svg';

const HEIGHT = 8;
const RADIUS = HEIGHT / 2;
/** The width of a slanted end, and of the gap between two bars. */
const SLANT = 4;

interface BarProps {
  barLength: number;
  fill: string;
}

const Bar = ({ barLength, fill, outline }: BarProps & { outline: string }) => (
  <Svg aria-hidden width={barLength} height={HEIGHT}>
    <Path d={outline} fill={fill} />
  </Svg>
);

const roundStart = `M${RADIUS},${HEIGHT} A${RADIUS},${RADIUS} 0 0 1 ${RADIUS},0`;
const slantedStart = `M0,${HEIGHT} L${SLANT},0`;
/**
 * A bar of length 100 ends at 100 on top and at 96 below. The next one starts at 0 below and 4 on
 * top, which leaves a slanted gap of 4.
 */
const slantedEnd = (length: number) => `H${length} L${length - SLANT},${HEIGHT} Z`;
const roundEnd = (length: number) =>
  `H${length - RADIUS} A${RADIUS},${RADIUS} 0 0 1 ${length - RADIUS},${HEIGHT} Z`;

export const LeftBar = (props: BarProps) => (
  <Bar {...props} outline={`${roundStart} ${slantedEnd(props.barLength)}`} />
);
export const MiddleBar = (props: BarProps) => (
  <Bar {...props} outline={`${slantedStart} ${slantedEnd(props.barLength)}`} />
);
export const RightBar = (props: BarProps) => (
  <Bar {...props} outline={`${slantedStart} ${roundEnd(props.barLength)}`} />
);
