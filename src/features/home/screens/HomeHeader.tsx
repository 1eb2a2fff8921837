import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import HeaderRightButtons from '@/components/kv-mobile-components/header/HeaderRightButtons';
import { KestrovaLogo } from '@/design-system/logos/KestrovaLogo';
import { SearchBar } from '@/features/search/components/SearchBar';
import { CSHeaderPromo } from '../components/CSHeaderPromo';

export const SEARCH_ROW_HEIGHT = 64;

interface HomeHeaderProps {
  /** How far the customer has scrolled the header away, and how much of it is left to see. */
  translateY: Animated.AnimatedNode;
  opacity: Animated.AnimatedNode;
  /** Of the part above the search. */
  onLayout: (event: LayoutChangeEvent) => void;
}

/** The shop's name scrolls away; the search stays. It lies over the page, but is read and reached before it. */
export function HomeHeader({ translateY, opacity, onLayout }: HomeHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <Animated.View style={[styles.header, { transform: [{ translateY }] } as object]}>
        <Animated.View onLayout={onLayout} style={[styles.top, { paddingTop: top, opacity } as object]}>
          <CSHeaderPromo />
          <KestrovaLogo variant="full" width={167} height={25} style={styles.logo} />
        </Animated.View>
        <View style={styles.search}>
          <SearchBar currentTab="HomeTab" style={styles.bar} />
          <HeaderRightButtons alternativeColors />
        </View>
      </Animated.View>
      <View style={[styles.statusBar, { height: top }]} />
    </>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: colors.white },
  top: { alignItems: 'center' },
  logo: { marginTop: 12 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SEARCH_ROW_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray2,
  },
  bar: { flex: 1, marginLeft: 16 },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: colors.white },
});
