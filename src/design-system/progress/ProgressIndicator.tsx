/*
 * Lays out steps in a row, each with a title above a bar, and marks them as finished, current or
 * future by comparing their index with `value`. The bars are drawn as SVG and need a length in
 * numbers, so the component measures its own width and divides it by the number of steps. Until
 * the first layout it works with an assumed width.
 */
import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { toAria } from '../accessibility/toAria';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';
import type { ColorRole } from '../theme/theme';
import { useTheme } from '../theme/ThemeProvider';
import { LeftBar, MiddleBar, RightBar } from './bars';

/**
 * The current step has no title colour of its own and leaves it to `Text`.
 */
const stateStyles = {
  finished: { title: '400', fill: 'accent' },
  current: { title: undefined, fill: 'accent' },
  future: { title: '300', fill: '100' },
} satisfies Record<string, { title?: ColorRole; fill: ColorRole }>;

/**
 * With the value 1, step 0 is finished, step 1 current and step 2 future. A value equal to the
 * number of steps makes all of them finished.
 */
const getState = (index: number, value: number) => {
  if (index === value) return 'current';
  return index < value ? 'finished' : 'future';
};

interface ProgressIndicatorProps {
  steps: string[];
  /** The index of the current step. */
  value: number;
  /** Returns the caption of the current step. Steps count from 1. */
  getLabelText?: (step: number, steps: number) => string;
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
}

export function ProgressIndicator({
  steps,
  value,
  getLabelText,
  style,
  attributes = {},
}: ProgressIndicatorProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const windowWidth = useWindowDimensions().width;
  const [measuredWidth, setMeasuredWidth] = useState<number>();

  // A width such as "50%" can't be divided into bar lengths, so anything but a number other than 0
  // falls back to the window's width until the layout is known. A measured width of 300 with 3
  // steps gives bars of 100.
  const givenWidth = StyleSheet.flatten(style)?.width;
  const assumedWidth = typeof givenWidth === 'number' && givenWidth ? givenWidth : windowWidth;
  const barLength = (measuredWidth ?? assumedWidth) / steps.length;

  return (
    <View
      testID="qz-progress-indicator"
      role="list"
      {...toAria(attributes)}
      onLayout={(event) => {
        setMeasuredWidth(event.nativeEvent.layout.width);
        // This handler replaces the one in `attributes`, so it has to pass the event on.
        attributes.onLayout?.(event);
      }}
      style={[styles.root, style]}
    >
      {steps.map((title, index) => {
        const state = getState(index, value);
        const isCurrent = state === 'current';
        const stateStyle = stateStyles[state];
        // The first index is tested before the last, so a single step gets the left bar.
        const Bar = index === 0 ? LeftBar : index === steps.length - 1 ? RightBar : MiddleBar;
        const indent = index > 0 && styles['--indented'];
        return (
          <View
            key={index}
            accessible
            role="listitem"
            // A browser uses `aria-current`, a phone `accessibilityState`.
            aria-current={isCurrent ? 'step' : undefined}
            accessibilityState={{ selected: isCurrent }}
            style={styles.step}
          >
            {isCurrent && getLabelText && (
              <Text color="500" size="075" lineHeight={1.5} style={indent}>
                {getLabelText(index + 1, steps.length)}
              </Text>
            )}
            <Text weight="bold" size="087" color={stateStyle.title} style={[styles.title, indent]}>
              {title}
            </Text>
            <Bar barLength={barLength} fill={theme[`color-${stateStyle.fill}`]} />
          </View>
        );
      })}
    </View>
  );
}

/**
 * Aligning at the bottom keeps the bars on one line, although the current step may have a caption
 * and so be taller. `flex: 1` gives the steps equal widths, which the calculated bar length relies
 * on.
 */
const sheet = createStyles((theme) => ({
  root: { flexDirection: 'row', flexWrap: 'nowrap', alignItems: 'flex-end' },
  step: { flex: 1 },
  title: { paddingBottom: theme['unit-1'] },
  '--indented': { paddingLeft: theme['unit-2'] },
}));
