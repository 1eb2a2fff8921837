import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { colors } from '../colors/colors';
import { Loading } from '../loading/Loading';
import { interpolatedAnimationHandler, StickyHeader } from './StickyHeader';

interface ScrollScreenProps extends Pick<ScrollViewProps, 'children' | 'contentContainerStyle'> {
  header: Omit<ComponentProps<typeof StickyHeader>, 'animationValue'>;
  /** Whether a loading overlay covers the content. */
  isCovered: boolean;
  /** Stays in place above the scrolling content. */
  above?: ReactNode;
}

/**
 * A scrolling screen of a tab. Its title is part of the content, and appears in the header once it has scrolled away.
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
