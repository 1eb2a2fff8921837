import { StyleSheet } from 'react-native';
import { colors } from '../colors/colors';

const styles = StyleSheet.create({
  background: { borderRadius: 20, backgroundColor: colors.white },
});

/** Settings for all sheets of the app, on top of those of the design system. */
export const sheetSettings = {
  enableOverDrag: false,
  enablePanDownToClose: true,
  backgroundStyle: styles.background,
};
