/*
 * Lays out the benefit slides side by side in a horizontal pager with a row of dots beneath. The
 * window's width sets both the width of a page and the unit in which the dots read the scroll
 * position. Scrolling writes to a shared value that the dots receive, so the pager itself doesn't
 * render again for each scroll event. A slide with rules wraps its caption in a tooltip that shows
 * `RewardsInfoTooltipContent`.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';
import { SlidingDots } from '@/components/kv-mobile-components/elements/SlidingDots';
import { Tooltip } from '@/components/kv-mobile-components/tooltips/Tooltip';
import { TooltipTrigger } from '@/components/kv-mobile-components/tooltips/tooltipParts';
import { Icon, InfoCircle, Text } from '@/design-system';
import { RewardsInfoTooltipContent } from './RewardsInfoTooltipContent';
import { QuickCheckoutSlide, RewardsSlide, SVGWrapper, VehicleMaintenanceSlide } from './slides';

/**
 * The order here is the order of the pages, and the dots take their count from the length. The
 * caption is also the React key, so two slides can't share one. `Drawing` is capitalised because
 * JSX treats only such names as components.
 */
const slides = [
  {
    Drawing: RewardsSlide,
    caption: 'Earn a $20 Reward after every 5 purchases of $20 or more',
    hasRules: true,
  },
  { Drawing: QuickCheckoutSlide, caption: 'Checkout faster when shopping online' },
  {
    Drawing: VehicleMaintenanceSlide,
    caption: 'Manage your orders, vehicles, and maintenance projects for free',
  },
];

/** Larger text leaves no room for the drawing. */
const MAX_FONT_SCALE_WITH_DRAWING = 1.5;

/** Shows the benefits of an account, one on each page. */
export function SlidePager() {
  // The hook renders again when the window or the text size changes, so a rotation resizes every
  // page. A font scale of exactly 1.5 still shows the drawing; 1.6 leaves the caption alone on the
  // page.
  const { width, fontScale } = useWindowDimensions();
  // Holds the horizontal scroll position, not a page number. With a width of 390, the third page
  // rests at 780.
  const offset = useSharedValue(0);
  return (
    <>
      <ScrollView
        horizontal
        pagingEnabled
        overScrollMode="never"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => offset.set(nativeEvent.contentOffset.x)}
        focusable
        role="group"
        aria-label="What an account brings"
        style={styles.pager}
      >
        {slides.map(({ Drawing, caption, hasRules }) => {
          // Built once and used in either branch below, so the caption looks the same with or
          // without a tooltip. The info icon appears only where pressing opens something.
          const text = (
            <View style={styles.caption}>
              <Text size="137" weight="bold" align="center" lineHeight={1.25}>
                {caption}
              </Text>
              {hasRules && <Icon svg={InfoCircle} size={5} />}
            </View>
          );
          // Paging stops at multiples of the pager's own width, so each slide must be as wide as
          // the pager, which here spans the window. A narrower slide would drift further out of
          // place with every page.
          return (
            <View key={caption} style={[styles.slide, { width }]}>
              {fontScale <= MAX_FONT_SCALE_WITH_DRAWING && (
                <SVGWrapper>
                  <Drawing />
                </SVGWrapper>
              )}
              {hasRules ? (
                <Tooltip
                  placement="top"
                  backgroundColor="transparent"
                  content={<RewardsInfoTooltipContent />}
                >
                  <TooltipTrigger>{text}</TooltipTrigger>
                </Tooltip>
              ) : (
                text
              )}
            </View>
          );
        })}
      </ScrollView>
      <SlidingDots count={slides.length} offset={offset} pageWidth={width} gap={6} color={colors.orange2} />
    </>
  );
}

/**
 * `flex: 1` on the pager takes the height that the dots leave free.
 */
const styles = StyleSheet.create({
  pager: { flex: 1 },
  slide: { flex: 1, justifyContent: 'center', gap: 16, padding: 16 },
  // Every page has room for two lines, so that the drawings don't move from page to page.
  caption: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 56 },
});
