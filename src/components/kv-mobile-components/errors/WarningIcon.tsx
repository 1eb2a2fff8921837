/*
 * Draws a red ring with an exclamation mark in it.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '../colors/colors';

/**
 * With `evenodd`, the inner circle of radius 9.6 cuts a hole into the outer one of radius 12,
 * which leaves a ring 2.4 wide. The mark inside the hole is filled again.
 */
const WarningIcon = () => (
  <View>
    <Svg width={18} height={18} viewBox="0 0 24 24">
      <Path
        fill={colors.red2}
        fillRule="evenodd"
        d="M12 0a12 12 0 1 1 0 24a12 12 0 1 1 0-24zM12 2.4a9.6 9.6 0 1 0 0 19.2a9.6 9.6 0 1 0 0-19.2zM11 6h2v7.2h-2zM11 15.6h2v2.4h-2z"
      />
    </Svg>
  </View>
);

export default WarningIcon;
