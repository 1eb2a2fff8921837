import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CartButton } from './CartButton';
import { shownCart } from './shownCart';

export { CartButton } from './CartButton';
export { CustomButton, SearchButton } from './GlyphButton';
export { ScanButton } from './ScanButton';

export interface HeaderRightButtonsProps {
  /** Default: opens the cart. */
  onCartPress?: () => void;
  alternativeColors?: boolean;
  style?: StyleProp<ViewStyle>;
}

export default function HeaderRightButtons({
  onCartPress,
  alternativeColors,
  style,
}: HeaderRightButtonsProps) {
  const navigation = useNavigation();
  const row = useRef<View>(null);
  useFocusEffect(
    useCallback(() => {
      shownCart.current = row.current;
    }, []),
  );
  return (
    <View ref={row} style={[styles.row, style]}>
      <CartButton
        alternativeColors={alternativeColors}
        onPress={onCartPress ?? (() => navigation.navigate('PurchaseModal'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginRight: 16, marginLeft: 8 },
});
