/*
 * A plain `View` whose style prop is called `styles`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const SharedView = ({ styles, children }: { styles?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <View style={styles}>{children}</View>
);

export default SharedView;
