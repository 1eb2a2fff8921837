import { StyleSheet } from 'react-native';
import { colors } from '../colors/colors';

const styles = StyleSheet.create({
  background: { borderRadius: 20, backgroundColor: colors.white },
});

/** What the sheets here have in common, beyond those of the kit. */
export const sheetSettings = {
  enableOverDrag: false,
  enablePanDownToClose: true,
  backgroundStyle: styles.background,
};
