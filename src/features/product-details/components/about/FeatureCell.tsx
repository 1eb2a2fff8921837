import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Body } from '@/components/kv-mobile-components/typography';

interface FeatureCellProps {
  feature: string;
  style?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const FeatureCell = ({ feature, style, dotStyle, textStyle }: FeatureCellProps) => (
  <View style={[styles.row, style]}>
    <Body aria-hidden style={dotStyle}>
      •
    </Body>
    <Body style={[styles.text, textStyle]}>{feature}</Body>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 8 },
  text: { flex: 1 },
});
