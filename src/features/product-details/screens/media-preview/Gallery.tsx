import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GalleryPager, type GalleryPagerHandle } from './gallery/GalleryPager';
import { ThumbnailGallery } from './gallery/ThumbnailGallery';

/** Far enough to be out of sight. */
const STRIP_HEIGHT = 160;

interface GalleryProps {
  pages: readonly string[];
  selectedIndex?: number;
  captionText: string;
  isVideo?: boolean;
  /** Draws a page. */
  children: ReactElement;
}

/** Photos or videos to leaf through, with all of them in small below. */
export function Gallery({ pages, selectedIndex = 0, captionText, isVideo, children }: GalleryProps) {
  const pager = useRef<GalleryPagerHandle>(null);
  const [index, setIndex] = useState(selectedIndex);
  const [isScaled, setIsScaled] = useState(false);
  if (pages.length === 0) return null;
  return (
    <View style={styles.screen}>
      <GalleryPager
        ref={pager}
        data={pages}
        initialIndex={selectedIndex}
        onIndexChange={setIndex}
        onScaleValueChanged={setIsScaled}
      >
        {children}
      </GalleryPager>
      <ThumbnailGallery
        data={pages}
        selectedIndex={index}
        onSelect={(next) => pager.current?.setPage(next)}
        captionText={captionText}
        translateValue={isScaled ? STRIP_HEIGHT : 0}
        isVideo={isVideo}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } });
