import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../colors/colors';

interface PictureCircleProps extends ViewProps {
  size?: number;
  color?: string;
}

/** The circle around the picture of an empty state. */
export const PictureCircle = ({ size = 128, color = colors.gray1, style, ...others }: PictureCircleProps) => (
  <View
    {...others}
    style={[
      styles.circle,
      { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
      style,
    ]}
  />
);

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
