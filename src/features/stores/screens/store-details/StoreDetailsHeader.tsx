/*
 * Draws a header over scrolling content in one of two versions: a white row at full strength, or a
 * black row whose opacity follows `animatedValue`. The parent owns both inputs. The animated
 * number changes the opacity without a new render, while `isClickable` swaps the rows by
 * rendering. The white background fades in with the same number behind either row.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { CartButton } from '@/components/kv-mobile-components/header/CartButton';
import { getSystemBarHeight } from '@/components/kv-mobile-components/header/headerHeights';
import { MAX_FONT_SCALE, Title } from '@/components/kv-mobile-components/typography';
import { StoreCurrentStatus } from '../../components/store-details/StoreCurrentStatus';

interface StoreDetailsHeaderProps {
  /** Goes from 0 at the top of the screen to 1 when the picture has scrolled away. */
  animatedValue: Animated.AnimatedInterpolation<number>;
  /** True once the header has left the picture. */
  isClickable: boolean;
}

/**
 * Returns a fragment, so the parent must be a view with `styles.row` to put the titles and the
 * children side by side.
 */
const Row = ({ color, children }: { color: string; children: ReactNode }) => (
  <>
    <View style={styles.titles}>
      <Title role="heading" maxFontSizeMultiplier={MAX_FONT_SCALE} color={color}>
        Store
      </Title>
      <StoreCurrentStatus style={{ color }} />
    </View>
    {children}
  </>
);

/** The header lies over the store's picture in white, and becomes a normal header when the picture scrolls away. */
export function StoreDetailsHeader({ animatedValue, isClickable }: StoreDetailsHeaderProps) {
  // The inset is padding and not a margin, so the background also covers the area behind the
  // system's status bar.
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  // Both cart buttons share this, so swapping the rows changes only the look.
  const openCart = () => navigation.navigate('PurchaseModal');
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.background, { opacity: animatedValue }]} />
      {isClickable ? (
        <Animated.View style={[styles.row, { opacity: animatedValue }]}>
          <Row color={colors.black}>
            <CartButton onPress={openCart} />
          </Row>
        </Animated.View>
      ) : (
        <View style={styles.row}>
          <Row color={colors.white}>
            <View testID="store-details-icon-white">
              <CartButton color="on-primary" onPress={openCart} />
            </View>
          </Row>
        </View>
      )}
    </View>
  );
}

/**
 * `zIndex` keeps the header above a scroll view that is rendered after it. With `box-none`, the
 * header view itself takes no touches, but its children can.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1, pointerEvents: 'box-none' },
  background: { borderBottomWidth: 1, borderBottomColor: colors.gray2, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', height: getSystemBarHeight(), paddingHorizontal: 16 },
  titles: { flex: 1 },
});
