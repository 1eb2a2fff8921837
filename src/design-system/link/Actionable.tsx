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
  /** Layout of the whole, and the look of the texts in it. */
  style?: StyleProp<TextStyle>;
  attributes?: PressableAttributes;
  ref?: Ref<View>;
}

/** In a browser the Tab key passes by a text, even one that can be pressed. */
const tabStop = { tabIndex: 0 } as TextProps;

/** Makes what it holds pressable. Among the words of a text it flows with them. */
export function Actionable({ children, onPress, href, disabled, style, attributes, ref }: ActionableProps) {
  const { theme } = useTheme();
  const inSentence = useContext(TextAncestor);

  const press = ignoreDoubleTap(() => {
    if (onPress) onPress();
    else if (href) void openUrl(href);
  });

  if (inSentence) {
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

  const { layout, words } = split(StyleSheet.flatten(style) ?? {});
  const draw = (text: ReactNode) => <Text style={words}>{text}</Text>;
  return (
    <PlatformPressable
      ref={ref}
      onPress={press}
      disabled={disabled}
      pressColor={theme['color-primary']}
      style={layout}
      // A line of text is too low for a finger.
      attributes={{ accessibilityRole: 'link', hitSlop: { top: 14, bottom: 14 }, ...attributes }}
    >
      {getPlainText(children)
        ? draw(children)
        : Children.map(children, (child) => (typeof child === 'object' ? child : draw(child)))}
    </PlatformPressable>
  );
}

/** A view takes no text style, and a text in it inherits none. */
function split(style: TextStyle) {
  const isOfWords = ([name]: [string, unknown]) =>
    /^(color|font|text|letterSpacing|lineHeight|writingDirection|includeFontPadding)/.test(name);
  const entries = Object.entries(style);
  return {
    words: Object.fromEntries(entries.filter(isOfWords)) as TextStyle,
    layout: Object.fromEntries(entries.filter((entry) => !isOfWords(entry))),
  };
}
