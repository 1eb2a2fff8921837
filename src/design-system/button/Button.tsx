/*
 * Combines variant, size, state and the caller's props into one pressable with a label between
 * optional icons. The look of the text comes from `variantStyles` and that of the surface from the
 * sheet below, both looked up by the variant's name, so a new variant needs an entry in each. A
 * press goes through `ignoreDoubleTap` and then `useActionAfterRender` before it reaches
 * `onPress`. `loading` changes only what is drawn and announced, while `disabled` also stops the
 * press.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useActionAfterRender } from '@/platform/press';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { Icon } from '../icon/Icon';
import { ChevronRight } from '../icons/icons';
import { Loader } from '../loader/Loader';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import type { ColorRole, FontFamily } from '../theme/theme';
import { type ButtonVariant, variantStyles } from './variantStyles';
import { PlatformPressable } from './PlatformPressable';
import type { PressableAttributes } from './PressSurface';
import { getPlainText } from './getPlainText';

/**
 * Read from the props of `Icon`, so that the two types can't drift apart.
 */
type Drawing = ComponentProps<typeof Icon>['svg'];

export interface ButtonProps {
  variant?: ButtonVariant;
  /**
   * The "super", "chevron" and pill variants set their own minimum height, so for them the size
   * changes little more than the padding.
   */
  size?: 'small' | 'large';
  /** Shows dots in place of the content. `onPress` is still called unless `disabled` is set too. */
  loading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  children?: ReactNode;
  /**
   * Not drawn in a "super" button.
   */
  startIcon?: Drawing;
  /**
   * Not drawn in a "super" button, nor in a "chevron" button, which ends with its own arrow.
   */
  endIcon?: Drawing;
  /**
   * Gives way to "on-disabled" while the button is disabled, and doesn't reach the arrow of a
   * "chevron" button.
   */
  iconColor?: ColorRole;
  /** In units of 4. */
  iconSize?: number;
  /** The accessible name of the icons, and of a button without a label. */
  title?: string;
  fontFamily?: FontFamily;
  /**
   * Takes precedence over size, variant and state. A numeric `height` becomes a minimum height;
   * one such as '50%' stays as it is.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Comes last among the label's styles, so its colour also replaces the one for a disabled
   * button.
   */
  textStyle?: StyleProp<TextStyle>;
  /**
   * Spread over the button's own attributes, so a test id, label or hit slop given here replaces
   * the default.
   */
  attributes?: PressableAttributes;
}

export function Button({
  variant = 'primary',
  size = 'small',
  loading = false,
  disabled = false,
  onPress,
  children,
  startIcon,
  endIcon,
  iconColor = 'primary',
  iconSize = 5,
  title,
  fontFamily,
  style,
  textStyle,
  attributes,
}: ButtonProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const variantStyle = variantStyles[variant];
  // Has three outcomes. A string is the label and also the accessible name. "" means no label, so
  // no `Text` is drawn and `title` gives the name. Undefined means that the label contains
  // elements: it is drawn, but no name is set, which leaves a screen reader to read the text
  // inside.
  const text = getPlainText(children);
  // Flattened, because the height may sit in a nested array of styles. Without a style the result
  // is undefined, hence the `{}`.
  const { height } = StyleSheet.flatten(style) ?? {};
  // The last input before the press may have disabled the button.
  const press = useActionAfterRender<void>(disabled ? undefined : onPress);

  // Without a drawing, or in a "super" button, this gives undefined or false, for which React
  // draws nothing.
  const renderIcon = (svg?: Drawing) =>
    svg &&
    variant !== 'super' && (
      <Icon svg={svg} color={disabled ? 'on-disabled' : iconColor} size={iconSize} title={title} />
    );

  // A function, so that the icons and the label are built only when no dots take their place. The
  // label's colour is settled in steps: its role first, then the disabled colour or the variant's
  // `labelColor`, then `textStyle`.
  const content = () => (
    <>
      {renderIcon(startIcon)}
      {text !== '' && (
        <Text
          align="center"
          size={variantStyle.fontSize}
          lineHeight={variantStyle.lineHeight}
          fontFamily={fontFamily ?? variantStyle.fontFamily}
          weight={variantStyle.weight}
          textCase={variantStyle.textCase}
          color={disabled ? 'on-disabled' : variantStyle.labelRole}
          style={[
            styles.label,
            variantStyle.textCase && styles['--label-capitals'],
            disabled
              ? styles['--label-disabled']
              : variantStyle.labelColor && { color: theme[`color-${variantStyle.labelColor}`] },
            textStyle,
          ]}
        >
          {children}
        </Text>
      )}
      {variant === 'chevron' ? (
        <>
          <View style={styles.spacer} />
          <Icon svg={ChevronRight} color="400" size={4} />
        </>
      ) : (
        renderIcon(endIcon)
      )}
    </>
  );

  // Later styles win, so the order is part of the behaviour: size over root, variant over size,
  // disabled over variant, the caller over these. The entry for the height must stay last. With
  // `height: 32` it sets `height: 'auto'` and `minHeight: 32`, which replaces both the caller's
  // fixed height and the variant's minimum. Pills are low, so their touch area reaches 9 further
  // above and below.
  return (
    <PlatformPressable
      onPress={ignoreDoubleTap(press)}
      disabled={disabled}
      pressColor={theme[variant === 'primary' || variant === 'pill' ? 'color-secondary' : 'color-primary']}
      style={[
        styles.root,
        styles[`--size-${size}`],
        styles[`--variant-${variant}`],
        disabled && styles['--disabled'],
        style,
        // A minimum height, so that a large or long label fits.
        typeof height === 'number' && { height: 'auto', minHeight: height },
      ]}
      attributes={{
        testID: 'qz-button',
        // Set here, because the dots replace the label.
        accessibilityLabel: text === '' ? title : text,
        // Must become false, not undefined. Without that, Android keeps announcing the button as busy.
        'aria-busy': loading,
        hitSlop: variant.startsWith('pill') ? { top: 9, bottom: 9 } : undefined,
        ...attributes,
      }}
    >
      {loading
        ? !disabled && variantStyle.loader && <Loader variant="inline" color={variantStyle.loader} />
        : content()}
    </PlatformPressable>
  );
}

/**
 * The keys are built from the props, as in `--size-large` or `--variant-pill`, so a renamed size
 * or variant must be renamed here too. The order of the keys has no effect; the style array in
 * `Button` decides which one wins.
 */
const sheet = createStyles((theme) => {
  // iOS draws the shadow from the `shadow…` values, Android from `elevation`.
  const raised = {
    shadowColor: theme['color-primary'],
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.27,
    shadowRadius: 4.65,
    elevation: 6,
  };
  // `--disabled` replaces only the background, so a disabled button keeps this border.
  const outlined = {
    backgroundColor: theme['color-secondary'],
    borderWidth: 1,
    borderColor: theme['color-primary'],
  };
  // Sets the same height and vertical padding keys as the sizes do, so a large pill differs from a
  // small one only in its horizontal padding.
  const pill = {
    minHeight: theme['unit-7'],
    paddingVertical: theme['unit-1'],
    borderRadius: theme['unit-5'],
  };

  return {
    root: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: theme['radius-small'],
      paddingVertical: theme['unit-2'],
      paddingHorizontal: theme['unit-4-5'],
    },
    '--size-small': {
      minHeight: theme['unit-11'],
      paddingVertical: theme['unit-2'],
      paddingHorizontal: theme['unit-4-5'],
    },
    '--size-large': {
      minHeight: theme['unit-14'],
      paddingVertical: theme['unit-4'],
      paddingHorizontal: theme['unit-9'],
    },
    '--variant-primary': { backgroundColor: theme['color-primary'] },
    '--variant-secondary': outlined,
    '--variant-tertiary': { backgroundColor: theme['color-secondary'], ...raised },
    '--variant-super': {
      minHeight: theme['unit-15'],
      paddingVertical: theme['unit-4'],
      backgroundColor: theme['color-accent'],
      ...raised,
    },
    '--variant-ghost': { backgroundColor: 'transparent' },
    '--variant-chevron': {
      minHeight: theme['unit-14'],
      backgroundColor: theme['color-secondary'],
      ...raised,
    },
    '--variant-pill': { backgroundColor: theme['color-primary'], ...pill },
    '--variant-pill-secondary': { ...outlined, ...pill },
    '--variant-icon': { backgroundColor: theme['color-secondary'] },
    '--disabled': { backgroundColor: theme['color-disabled'] },
    // Not `marginHorizontal`, which `mergeStyles` would flatten at each render.
    label: { marginLeft: theme['unit-3'], marginRight: theme['unit-3'] },
    // Without more space, narrow capitals run together.
    '--label-capitals': { letterSpacing: 0.4 },
    '--label-disabled': { color: theme['color-500'] },
    spacer: { flex: 1 },
  };
});
