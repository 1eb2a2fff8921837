import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../colors/colors';

/** A still bar in the place of a text that is loading. Lists have many at once, and a sweep over each would slow them. */
export const SkeletonBar = ({ style, ...others }: ViewProps) => (
  <View aria-hidden {...others} style={[styles.bar, style]} />
);

const styles = StyleSheet.create({ bar: { borderRadius: 3, backgroundColor: colors.gray1 } });
