import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useFittingFontScale } from '@/components/kv-mobile-components/hooks/useFittingFontScale';
import { useIsShortWindowWithoutKeyboard } from '@/components/kv-mobile-components/hooks/useIsShortWindow';
import { Body, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import type { PromoEntry } from '../state/contentRecords';
import { parseHeaderPromo } from '../state/headerPromo';
import { useCSHeaderQuery } from '../state/useContent';

export const PROMO_HEIGHT = 45;

/** Undefined for an unknown format, too. */
function readLines(promo?: PromoEntry) {
  try {
    const lines = parseHeaderPromo(promo?.ad);
    return lines.length < 2 ? undefined : lines;
  } catch {
    return undefined;
  }
}

/**
 * The two promo lines above a header. They don't appear or disappear while a screen is visible, because that would move
 * its content. New lines may replace the old ones, for example after a sign-in.
 */
export function useHeaderPromo() {
  const { data } = useCSHeaderQuery();
  const promo = data?.header_promo?.[0];
  const [shownPromo, setShownPromo] = useState(promo);
  const lines = readLines(shownPromo);
  const keepsHeight = !!lines && !!readLines(promo);
  if ((!useIsFocused() || keepsHeight) && shownPromo !== promo) setShownPromo(promo);
  // In a short window, they would take too much room.
  return useIsShortWindowWithoutKeyboard() ? undefined : lines;
}

type LineProps = ReturnType<typeof parseHeaderPromo>[number] & { isFirst?: boolean };

function Line({ isFirst = false, color = isFirst ? colors.black : colors.gray6, content = '' }: LineProps) {
  const { maxFontScale, onLayout } = useFittingFontScale(content, isFirst ? 14 : 12);
  return (
    <Body
      size={isFirst ? 2 : 3}
      bold={isFirst}
      numberOfLines={1}
      maxFontSizeMultiplier={Math.min(maxFontScale, MAX_FONT_SCALE)}
      onLayout={onLayout}
      color={color}
      style={styles.line}
    >
      {content}
    </Body>
  );
}

export function CSHeaderPromo() {
  const [first, second] = useHeaderPromo() ?? [];
  if (!first || !second) return null;
  return (
    <View style={styles.strip}>
      <Line {...first} isFirst />
      <Line {...second} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    alignSelf: 'stretch',
    minHeight: PROMO_HEIGHT,
    paddingTop: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  line: { textAlign: 'center' },
});
