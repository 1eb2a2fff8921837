import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';

interface BorderlessButtonProps {
  title: string;
  /** The text for screen readers. It names the item, because each line of a list has such a button. */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const BorderlessButton = ({ title, label, onPress, style, testID }: BorderlessButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    testID={testID}
    onPress={onPress}
    style={[styles.button, style]}
  >
    <Body>{title}</Body>
    <SharedIcon icon={KVIconList.mfArrowRight} size={16} color={colors.orange2} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4, minHeight: 44 },
});
