import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { colors } from '../colors/colors';
import type { KVIconList } from '../icons/KVIconList';
import SharedIcon from '../icons/SharedIcon';

interface HeaderIconProps extends TouchableOpacityProps {
  icon: KVIconList;
  size?: number;
  color?: string;
}

/** A padded glyph for headers that a screen draws itself. */
export const HeaderIcon = ({ icon, size, color = colors.orange2, style, ...attributes }: HeaderIconProps) => (
  // A touchable passes no `role` on to a phone.
  <TouchableOpacity accessibilityRole="button" {...attributes} style={[styles.button, style]}>
    <SharedIcon icon={icon} size={size} color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { paddingVertical: 8, paddingHorizontal: 16 } });
