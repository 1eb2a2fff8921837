/*
 * Draws a half-circle gauge as SVG and lays the value, the number of steps and the label over it
 * as text. The drawing has fixed units and scales through its view box; the text is sized from the
 * width that the row of numbers reports after layout. That width is the component's one piece of
 * state, so the first render has font size 0 and the layout event brings the real one.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, View as PlatformView } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import { View } from '../view/View';
import { BuildBars } from './BuildBars';
import { get180DegArcPath } from './geometry';

// In units of the drawing, which scales to the available width.
const OUTER = { w: 300, h: 150 };
/**
 * The arch behind the bars is 255 by 127.5, which leaves a margin of 45 in total, or 22.5 on
 * either side, for marks and ticks.
 */
const BOW = { w: OUTER.w * 0.85, h: OUTER.h * 0.85 };
const BAR_WIDTH = BOW.w * 0.88;
const MARGIN = OUTER.w - BOW.w;
/**
 * The middle of the bottom edge, so that the upper half circle of radius 150 fills the drawing
 * exactly.
 */
const center = { x: OUTER.w / 2, y: OUTER.h };
const bow = get180DegArcPath({ ...BOW, x: MARGIN / 2, y: OUTER.h - BOW.h, t: (BOW.w - BAR_WIDTH) * 2 });
/**
 * Bars reach from radius 79.662 to 112.2, inside the arch, whose feet span 66.3 to 127.5. Marks
 * start at 136.5 and ticks at 141, and both end at 150.
 */
const barRadii = { r1: (BAR_WIDTH * 0.71) / 2, r2: BAR_WIDTH / 2 };
const markRadii = { r1: (OUTER.w - MARGIN * 0.6) / 2, r2: OUTER.w / 2 };
const tickRadii = { r1: (OUTER.w - MARGIN * 0.4) / 2, r2: OUTER.w / 2 };

interface SpeedometerProps {
  /** The number of filled steps. A fraction fills the whole step. */
  value: number;
  steps: number;
  label: string;
}

/**
 * Needs a container that is at least 120 wide and half as high. The numbers are positioned relative to this height, and
 * the label is below the container.
 */
export function Speedometer({ value, steps, label }: SpeedometerProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const [width, setWidth] = useState(0);
  // The base for the three texts: the value takes 1.5 times this, the steps 0.8 times, and the
  // label takes it unchanged.
  const fontSize = width * 0.1;

  // Widths from 120 up are used as they are, and smaller ones are reduced to shrink the text: 100
  // becomes 30, and 60 becomes 30 too. The check for 70 has to come first, because those widths
  // are also below 120.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.width;
    if (measured < 120) console.warn('The applied width is too low. Please increase it');
    if (measured < 70) setWidth(measured - 30);
    else if (measured < 120) setWidth(measured - 70);
    else setWidth(measured);
  };

  // Screen readers skip the drawing and get the second view as a single progress bar. Its current
  // value is capped at the maximum while its text is not: 7 of 5 gives 5 and "7 / 5".
  return (
    <>
      <PlatformView aria-hidden style={styles.drawing}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${OUTER.w} ${OUTER.h}`}>
          <Path d={bow} fill={theme['color-100']} />
          <BuildBars
            barRadii={barRadii}
            markRadii={markRadii}
            tickRadii={tickRadii}
            center={center}
            value={value}
            steps={steps}
          />
        </Svg>
      </PlatformView>
      <PlatformView
        accessible
        role="progressbar"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={steps}
        aria-valuenow={Math.min(value, steps)}
        aria-valuetext={`${value} / ${steps}`}
        style={{ top: width < 190 ? '-50%' : '-54%', gap: width > 240 ? 20 : 0 }}
      >
        <View gap={1} onLayout={measure} style={styles.numbers}>
          <Text
            fontFamily="headline"
            weight="heavy"
            textCase="uppercase"
            lineHeight={4}
            style={[styles.value, { fontSize: fontSize * 1.5 }]}
          >
            {value}
          </Text>
          <View.Item>
            <Text
              fontFamily="headline"
              weight="medium"
              textCase="uppercase"
              lineHeight={4}
              style={[styles.steps, { fontSize: fontSize * 0.8 }]}
            >
              {`/ ${steps}`}
            </Text>
          </View.Item>
        </View>
        <Text
          fontFamily="headline"
          weight="medium"
          textCase="uppercase"
          align="center"
          style={[styles.caption, { fontSize }]}
        >
          {label}
        </Text>
      </PlatformView>
    </>
  );
}

const sheet = createStyles((theme) => ({
  drawing: { top: '-10%', aspectRatio: OUTER.w / OUTER.h },
  numbers: { flexDirection: 'row', justifyContent: 'center', alignItems: 'baseline' },
  value: { top: '2%', fontWeight: '800' },
  steps: { marginBottom: theme['unit-1'], padding: 3 },
  caption: { top: '-10%', padding: 20, fontWeight: '500' },
}));
