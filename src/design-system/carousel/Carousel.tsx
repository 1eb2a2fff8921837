/*
 * Lays its children side by side in a strip that scrolls horizontally. A parent gets no access to
 * the scroll view itself: its `ref` receives a small handle, whose two methods pass the command on
 * to the inner ref.
 */
import { Children, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import { isMotionReduced } from '@/platform/motion';
import { toAria } from '../accessibility/toAria';
import { createStyles, useStyles } from '../theme/styles';
import { View } from '../view/View';

export interface CarouselHandle {
  scrollToStart: () => void;
  scrollToEnd: () => void;
}

interface CarouselProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Can replace the test id and the scroll bar settings, but not `horizontal`, which is set after
   * them. Its `contentContainerStyle` is merged with the strip's.
   */
  attributes?: ScrollViewProps;
  ref?: Ref<CarouselHandle>;
}

export function Carousel({ children, style, attributes = {}, ref }: CarouselProps) {
  const styles = useStyles(sheet);
  const scrollView = useRef<ScrollView>(null);

  // The empty list keeps one handle for the life of the carousel. It can't go stale, because its
  // methods look up the scroll view and the motion setting at each call.
  useImperativeHandle(
    ref,
    () => ({
      scrollToStart: () => scrollView.current?.scrollTo({ x: 0, y: 0, animated: !isMotionReduced() }),
      scrollToEnd: () => scrollView.current?.scrollToEnd({ animated: !isMotionReduced() }),
    }),
    [],
  );

  // Each child is wrapped in an item of its own, and the gap of the strip separates the items.
  return (
    <ScrollView
      testID="qz-carousel"
      showsHorizontalScrollIndicator
      indicatorStyle="black"
      persistentScrollbar
      {...toAria(attributes)}
      ref={scrollView}
      horizontal
      style={style}
      contentContainerStyle={[styles.strip, attributes.contentContainerStyle]}
    >
      {Children.map(children, (child) => (
        <View.Item>{child}</View.Item>
      ))}
    </ScrollView>
  );
}

/**
 * The padding leaves room between the cards and the scroll bar at the bottom edge.
 */
const sheet = createStyles((theme) => ({
  strip: { gap: theme['unit-4'], paddingBottom: theme['unit-5'] },
}));
