import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { colors } from '../colors/colors';
import { Loading } from '../loading/Loading';
import { interpolatedAnimationHandler, StickyHeader } from './StickyHeader';

interface ScrollScreenProps extends Pick<ScrollViewProps, 'children' | 'contentContainerStyle'> {
  header: Omit<ComponentProps<typeof StickyHeader>, 'animationValue'>;
  /** While what is shown is being read or changed. */
  isCovered: boolean;
  /** Stays in its place above what scrolls. */
  above?: ReactNode;
}

/**
 * A screen of a tab that scrolls. It begins with a title of its own: the header's is seen once that has scrolled away.
 * `ListScreen` is the same for a list.
 */
export function ScrollScreen({ header, isCovered, above, ...page }: ScrollScreenProps) {
  const scrolled = useSharedValue(0);
  return (
    <View style={styles.screen}>
      <StickyHeader {...header} animationValue={scrolled} />
      <View style={styles.page}>
        <ScrollView {...page} onScroll={interpolatedAnimationHandler(scrolled)} scrollEventThrottle={16} />
        {above}
        <Loading isLoading={isCovered} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  page: { flex: 1 },
});
