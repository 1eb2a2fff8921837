import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import HeaderRightButtons from '@/components/kv-mobile-components/header/HeaderRightButtons';
import { KestrovaLogo } from '@/design-system/logos/KestrovaLogo';
import { SearchBar } from '@/features/search/components/SearchBar';
import { CSHeaderPromo } from '../components/CSHeaderPromo';

export const SEARCH_ROW_HEIGHT = 64;

interface HomeHeaderProps {
  /** The scroll position and the opacity of the collapsing part. */
  translateY: Animated.AnimatedNode;
  opacity: Animated.AnimatedNode;
  /** Called with the layout of the part above the search bar. */
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * The logo scrolls away, and the search bar stays. The header lies over the page, but comes first for screen readers
 * and the keyboard.
 */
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
