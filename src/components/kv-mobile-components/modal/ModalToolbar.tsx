/*
 * Lays out a modal's header as one row: a back button, a middle part and a close button. The
 * handle, the title block and the logo each fill the middle with `flex: 1`, so they share the
 * width if more than one is given. With none of them, an empty middle still pushes the buttons to
 * the edges. The component keeps no state: presses go straight to the caller's handlers.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { Icon } from '@/design-system/icon/Icon';
import { colors } from '../colors/colors';
import { KVIconList } from '../icons/KVIconList';
import SharedIcon from '../icons/SharedIcon';
import { Caption, MAX_FONT_SCALE, Title } from '../typography';

interface ModalToolbarProps {
  /**
   * An empty title counts as none, and then `subTitle` isn't rendered either.
   */
  title?: string;
  /** A text, or a function that renders the content under the title. */
  subTitle?: string | (() => ReactNode);
  /**
   * Doesn't replace the title: with both, the logo stands to the right of it.
   */
  logo?: ComponentProps<typeof Icon>;
  onBack?: () => void;
  onClose?: () => void;
  /**
   * Replaces the back icon only. The close icon is fixed.
   */
  backIcon?: KVIconList;
  /** The color of both buttons. */
  closeIconColor?: string;
  backButtonAccessibilityLabel?: string;
  closeButtonAccessibilityLabel?: string;
  /**
   * The handle is just a drawn bar of 45 by 3. No gesture is attached to it here.
   */
  showHandle?: boolean;
  /**
   * Changes only the background. The shadow and the line below remain unless `shouldDisplayShadow`
   * is false.
   */
  transparent?: boolean;
  /**
   * Also controls the line under the toolbar, because `raised` holds both the elevation and the
   * bottom border.
   */
  shouldDisplayShadow?: boolean;
  /**
   * Applied after the toolbar's own title style, so it can override the font size of 18.
   */
  titleStyle?: StyleProp<TextStyle>;
}

interface ToolbarButtonProps {
  icon: KVIconList;
  color: string;
  label: string;
  onPress?: () => void;
}

/** Without `onPress`, renders an empty space of the same size, so that the title stays centered. */
const ToolbarButton = ({ icon, color, label, onPress }: ToolbarButtonProps) =>
  onPress ? (
    <TouchableOpacity
      testID="close-modal-button"
      accessibilityRole="button"
      aria-label={label}
      onPress={onPress}
      style={styles.button}
    >
      <SharedIcon icon={icon} size={24} color={color} />
    </TouchableOpacity>
  ) : (
    <View style={styles.noButton} />
  );

/** The header of a screen above the tabs. */
export function ModalToolbar({
  title,
  subTitle,
  logo,
  onBack,
  onClose,
  backIcon = KVIconList.arrowBackAndroid,
  closeIconColor,
  backButtonAccessibilityLabel = 'Go back',
  closeButtonAccessibilityLabel = 'Close Modal',
  showHandle = false,
  transparent = false,
  shouldDisplayShadow = true,
  titleStyle,
}: ModalToolbarProps) {
  // With `||` instead of `??`, an empty string falls back to orange as well.
  const color = closeIconColor || colors.orange2;
  return (
    <View style={[styles.row, transparent && styles.transparent, shouldDisplayShadow && styles.raised]}>
      <ToolbarButton icon={backIcon} color={color} label={backButtonAccessibilityLabel} onPress={onBack} />
      {showHandle && (
        <View style={styles.middle}>
          <View style={styles.handle} />
        </View>
      )}
      {!!title && (
        <View style={[styles.middle, styles.titleBlock]}>
          <Title
            size={4}
            role="heading"
            aria-label={title}
            numberOfLines={1}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={[styles.title, titleStyle]}
          >
            {title}
          </Title>
          {typeof subTitle === 'function'
            ? subTitle()
            : !!subTitle && (
                <Caption numberOfLines={1} maxFontSizeMultiplier={MAX_FONT_SCALE}>
                  {subTitle}
                </Caption>
              )}
        </View>
      )}
      {logo && (
        <View style={styles.middle}>
          <Icon {...logo} />
        </View>
      )}
      {!title && !logo && !showHandle && <View style={styles.middle} />}
      <ToolbarButton
        icon={KVIconList.closeAndroid}
        color={color}
        label={closeButtonAccessibilityLabel}
        onPress={onClose}
      />
    </View>
  );
}

/**
 * In the layout, a button is as wide as `noButton`: 24 for the icon + 20 of padding - 20 of margin
 * = 24. Change these numbers together, or a title with a button on one side only moves off center.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  transparent: { backgroundColor: colors.transparent },
  raised: { elevation: 3, borderBottomWidth: 1, borderBottomColor: colors.gray1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  handle: { width: 45, height: 3, borderRadius: 4, backgroundColor: colors.gray2 },
  titleBlock: { paddingHorizontal: 16 },
  title: { fontSize: 18 },
  // The touch area is 44 points, the icon 24. `zIndex` keeps the overlapping part above the title.
  button: { zIndex: 1, margin: -10, padding: 10 },
  noButton: { width: 24 },
});
