/*
 * Lays a caption and a scrolling row of thumbnails over the bottom of its parent. The parent owns
 * the selection: a press only reports an index through `onSelect`, and the highlight moves once
 * the new `selectedIndex` comes back. The parent also slides the strip out of view and back with
 * `translateValue`.
 */
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Caption } from '@/components/kv-mobile-components/typography';
import { VideoThumbnail } from '../../../components/media/thumbnails';

/**
 * The side of a picture in points, without the padding and the border of its frame.
 */
const SIDE = 50;

interface ThumbnailGalleryProps {
  data: readonly string[];
  selectedIndex: number;
  /**
   * Also called for a press on the thumbnail that is already selected.
   */
  onSelect: (index: number) => void;
  captionText: string;
  /** How far the strip is moved down, out of view. */
  translateValue?: number;
  isVideo?: boolean;
}

/** The thumbnails of all pages. A press opens the page. */
export function ThumbnailGallery({
  data,
  selectedIndex,
  onSelect,
  captionText,
  translateValue = 0,
  isVideo = false,
}: ThumbnailGalleryProps) {
  // The inset is added as padding, so the white background reaches the edge of the screen while
  // the thumbnails stay above the system's bar. An inset of 34 gives a padding of 50.
  const { bottom } = useSafeAreaInsets();
  const strip = useRef<ScrollView>(null);
  useEffect(() => {
    strip.current?.scrollTo({ x: SIDE * selectedIndex, animated: true });
  }, [selectedIndex]);
  // A new `translateValue` starts an animation of 100 ms from the present position. At 0 the strip
  // is in its normal place.
  const positionStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: withTiming(translateValue, { duration: 100, easing: Easing.inOut(Easing.ease) }) },
    ],
  }));

  // The index is part of the key because the same URL may occur twice. `VideoThumbnail` gets only
  // a size, so nothing in it depends on the video.
  return (
    <Animated.View style={[styles.strip, { paddingBottom: bottom + 16 }, positionStyle]}>
      <Caption color={colors.gray5} style={styles.caption}>
        {captionText}
      </Caption>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.thumbnails}
      >
        {data.map((item, index) => (
          <Pressable
            key={`${index} ${item}`}
            role="button"
            aria-label={`Show ${isVideo ? 'video' : 'picture'} ${index + 1}`}
            // Browsers use `aria-current`, phones `accessibilityState`.
            aria-current={index === selectedIndex}
            accessibilityState={{ selected: index === selectedIndex }}
            onPress={() => onSelect(index)}
            style={[styles.frame, index === selectedIndex && styles.selected]}
          >
            {isVideo ? (
              <VideoThumbnail width={SIDE} height={SIDE} />
            ) : (
              <KVImage source={{ uri: item }} resizeMode="contain" style={styles.picture} />
            )}
          </Pressable>
        ))}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * `flexGrow` centres a few thumbnails, and a longer row can still scroll. The selected frame
 * changes only its colour, so its neighbours don't move.
 */
const styles = StyleSheet.create({
  strip: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: colors.white },
  caption: { marginBottom: 12, textAlign: 'center' },
  thumbnails: { flexGrow: 1, justifyContent: 'center' },
  frame: { marginHorizontal: 6, padding: 8, borderWidth: 1, borderRadius: 4, borderColor: colors.gray1 },
  selected: { borderColor: colors.orange1 },
  picture: { width: SIDE, height: SIDE },
});
