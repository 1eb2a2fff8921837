/*
 * Draws a label and a track whose filled part shows how far `value` is on the way to `max`. One
 * clamped share between 0 and 1 drives both the width of the fill and the value given to screen
 * readers, so the two agree.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';

interface ProgressBarProps {
  label: string;
  value: number;
  max?: number;
  labelAlign?: 'left' | 'right' | 'top';
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
}

export function ProgressBar({
  label,
  value,
  max = 100,
  labelAlign = 'left',
  style,
  attributes = {},
}: ProgressBarProps) {
  const styles = useStyles(sheet);
  // A value that is too big is only logged. The bar still renders, because the share is clamped
  // below: 300 of 200 gives 1.5, which becomes 1.
  if (value > max) {
    console.error(`Provided value "${value}" can't be bigger than the maximum value "${max}"`);
  }
  // 0 / 0 is NaN and counts as 0.
  const share = Math.min(Math.max(value / max, 0), 1) || 0;

  return (
    <View
      testID="qz-progress-bar"
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={share * max}
      {...toAria(attributes)}
      style={[styles.root, styles[`--label-align-${labelAlign}`], style]}
    >
      <Text weight="bold">{label}</Text>
      <View style={[styles.track, styles[labelAlign === 'top' ? '--track-below' : '--track-beside']]}>
        <View style={[styles.fill, { width: `${share * 100}%` }]} />
      </View>
    </View>
  );
}

/**
 * The keys after `--label-align-` must match the values of `labelAlign`, which the component puts
 * into the name. `row-reverse` moves the label to the right without changing the order of the
 * elements.
 */
const sheet = createStyles((theme) => ({
  root: { alignItems: 'center' },
  '--label-align-left': { flexDirection: 'row', gap: theme['unit-2'] },
  '--label-align-right': { flexDirection: 'row-reverse', gap: theme['unit-2'] },
  '--label-align-top': { flexDirection: 'column' },
  track: { height: theme['unit-4'], backgroundColor: theme['color-300'] },
  '--track-below': { alignSelf: 'stretch' },
  '--track-beside': { flex: 1 },
  // Drawn as a border, because browsers leave out backgrounds in a forced colour scheme.
  fill: { borderTopWidth: theme['unit-4'], borderColor: theme['color-accent'] },
}));
