/*
 * A message with an icon and a colored left edge. The type picks the color and the picture from a
 * table. Errors also go to `useSpokenAlert` and get the alert role, while the other types are only
 * shown.
 */
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSpokenAlert } from '@/design-system/accessibility/useSpokenAlert';
import { colors } from '../colors/colors';

/**
 * The paths are written out in full because the bundler resolves `require` at build time and can't
 * follow a computed path.
 */
const tileTypes = {
  error: { color: colors.red2, picture: require('../assets/images/error.png') },
  warning: { color: colors.stateYellow, picture: require('../assets/images/warning.png') },
  information: { color: colors.stateBlue, picture: require('../assets/images/information.png') },
  success: { color: colors.stateGreen, picture: require('../assets/images/success.png') },
};
/**
 * Used without a type: the red of an error with the picture of a warning. Such a tile isn't
 * announced, since that depends on the type being "error".
 */
const defaultType = { color: colors.red2, picture: tileTypes.warning.picture };

interface KVMessageTileProps {
  type?: keyof typeof tileTypes;
  message?: string;
  /** Replaces the message. */
  messageComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to `message` only; a `messageComponent` brings its own style.
   */
  textStyle?: StyleProp<TextStyle>;
}

const KVMessageTile = ({ type, message, messageComponent, style, textStyle }: KVMessageTileProps) => {
  const { color, picture } = (type && tileTypes[type]) ?? defaultType;
  // `messageComponent` comes before `message` here as it does in the tile below, so what is passed
  // on is what is shown.
  useSpokenAlert(type === 'error' && (messageComponent ?? message));
  return (
    <View
      role={type === 'error' ? 'alert' : undefined}
      style={[styles.tile, { borderLeftColor: color }, style]}
    >
      <Image source={picture} style={styles.picture} />
      {messageComponent ?? <Text style={[styles.message, textStyle]}>{message}</Text>}
    </View>
  );
};

export default KVMessageTile;

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderLeftWidth: 4,
    backgroundColor: colors.white,
    elevation: 2,
    shadowColor: colors.darkBlack,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.5,
    shadowRadius: 2,
  },
  picture: { width: 24, height: 24, marginRight: 8 },
  message: { flex: 1, flexWrap: 'wrap' },
});
