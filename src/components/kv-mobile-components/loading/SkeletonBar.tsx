import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../colors/colors';

/** A placeholder bar for a loading text. It isn't animated, because lists show many at once. */
export const SkeletonBar = ({ style, ...others }: ViewProps) => (
  <View aria-hidden {...others} style={[styles.bar, style]} />
);

const styles = StyleSheet.create({ bar: { borderRadius: 3, backgroundColor: colors.gray1 } });
