import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { colors } from '../colors/colors';
import type { KVIconList } from '../icons/KVIconList';
import SharedIcon from '../icons/SharedIcon';

interface HeaderIconProps extends TouchableOpacityProps {
  icon: KVIconList;
  size?: number;
  color?: string;
}

/** A padded icon button for headers that are part of the screen. */
export const HeaderIcon = ({ icon, size, color = colors.orange2, style, ...attributes }: HeaderIconProps) => (
  // TouchableOpacity ignores `role` on a phone.
  <TouchableOpacity accessibilityRole="button" {...attributes} style={[styles.button, style]}>
    <SharedIcon icon={icon} size={size} color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { paddingVertical: 8, paddingHorizontal: 16 } });
