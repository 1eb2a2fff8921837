import { Children, type ReactNode, type Ref, useContext } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle, type View } from 'react-native';
import { openUrl } from '@/platform/links';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { toAria } from '../accessibility/toAria';
import { PlatformPressable } from '../button/PlatformPressable';
import type { PressableAttributes } from '../button/PressSurface';
import { getPlainText } from '../button/getPlainText';
import { useTheme } from '../theme/ThemeProvider';
import { TextAncestor } from './textAncestor';

export interface ActionableProps {
  children?: ReactNode;
  onPress?: () => void;
  /** The web address that a press opens when there is no `onPress`. */
  href?: string;
  disabled?: boolean;
  /** Layout styles for the whole, and text styles for the texts inside. */
  style?: StyleProp<TextStyle>;
  attributes?: PressableAttributes;
  ref?: Ref<View>;
}

/** In a browser, the Tab key skips texts, even pressable ones. */
const tabStop = { tabIndex: 0 } as TextProps;

/** Makes its content pressable. Inside a text, it flows with the words around it. */
export function Actionable({ children, onPress, href, disabled, style, attributes, ref }: ActionableProps) {
  const { theme } = useTheme();
  const isInText = useContext(TextAncestor);

  const press = ignoreDoubleTap(() => {
    if (onPress) onPress();
    else if (href) void openUrl(href);
  });

  if (isInText) {
    return (
      <Text
        ref={ref as Ref<Text>}
        accessibilityRole="link"
        {...(toAria({ ...attributes }) as TextProps)}
        {...(!disabled && tabStop)}
        aria-disabled={disabled}
        onPress={disabled ? undefined : press}
        style={style}
      >
        {children}
      </Text>
    );
  }

  const { layout, textStyle } = splitStyle(StyleSheet.flatten(style) ?? {});
  const renderText = (text: ReactNode) => <Text style={textStyle}>{text}</Text>;
  return (
    <PlatformPressable
      ref={ref}
      onPress={press}
      disabled={disabled}
      pressColor={theme['color-primary']}
      style={layout}
      // A line of text is too low to hit with a finger.
      attributes={{ accessibilityRole: 'link', hitSlop: { top: 14, bottom: 14 }, ...attributes }}
    >
      {getPlainText(children)
        ? renderText(children)
        : Children.map(children, (child) => (typeof child === 'object' ? child : renderText(child)))}
    </PlatformPressable>
  );
}

/** Separates text styles from layout styles, as a view accepts no text styles, and its texts wouldn't inherit them. */
function splitStyle(style: TextStyle) {
  const isTextStyle = ([name]: [string, unknown]) =>
    /^(color|font|text|letterSpacing|lineHeight|writingDirection|includeFontPadding)/.test(name);
  const entries = Object.entries(style);
  return {
    textStyle: Object.fromEntries(entries.filter(isTextStyle)) as TextStyle,
    layout: Object.fromEntries(entries.filter((entry) => !isTextStyle(entry))),
  };
}
