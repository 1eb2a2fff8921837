/*
 * Draws the bold, single-line text of a pill. Its colour is the counterpart of the pill's
 * background, so the caller must pass the same selected flag to both.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Caption, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';

interface PillFilterCaptionProps {
  toggleStyle: boolean;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

export const PillFilterCaption = ({ toggleStyle, style, children }: PillFilterCaptionProps) => (
  <Caption
    bold
    numberOfLines={1}
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    color={toggleStyle ? colors.gray1 : colors.gray6}
    style={style}
  >
    {children}
  </Caption>
);
