import { StyleSheet } from 'react-native';
import { SheetTouchable } from '../bottom-sheet/SheetTouchable';
import { colors } from '../colors/colors';
import { Subtitle } from '../typography';

interface MenuItemProps {
  text: string;
  onPress?: () => void;
  highlighted?: boolean;
}

export const MenuItem = ({ text, onPress, highlighted = false }: MenuItemProps) => (
  <SheetTouchable
    testID="vehicle-menu-item-touchable"
    accessibilityRole="menuitem"
    accessibilityLabel={text}
    onPress={onPress}
    style={styles.item}
  >
    <Subtitle size={2} testID="vehicle-menu-item-text" color={highlighted ? colors.red2 : colors.gray5}>
      {text}
    </Subtitle>
  </SheetTouchable>
);

export default MenuItem;

const styles = StyleSheet.create({ item: { paddingVertical: 12, paddingHorizontal: 16 } });
