/*
 * Combines the pictures of a part with its videos and 360° view in one carousel, with a column of
 * buttons over it. Videos are fetched by SKU, and the 360° view is looked up in an inventory, so
 * both may appear after the photos. Pages and buttons share the same open functions, which lead to
 * one modal navigator with a screen for each kind of media. The carousel reports its page, and the
 * button that enlarges the pictures uses it to open the right one.
 */
import { type NavigatorScreenParams, useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { ActionZoom, Icon, PlayCircle, Svg360Image } from '@/design-system';
import { getImageUrl } from '@/features/catalogue/api/productUrls';
import { getVideos } from '../../api/getVideos';
import type { PreviewRoutes } from '../../state/previewRoutes';
import { use360InventoryQuery } from '../../state/use360InventoryQuery';
import { CarouselView, PAGINATION_HEIGHT } from './CarouselView';
import { ThreeSixtyImageThumbnail, VideoThumbnail } from './thumbnails';

/** The height of a page of the carousel. */
const PAGE_HEIGHT = 300 - PAGINATION_HEIGHT;
/**
 * Also used to centre the first button on a page: (230 - 44) / 2 puts its top at 93.
 */
const BUTTON_SIZE = 44;

interface MediaButtonProps {
  label: string;
  testID: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The children are only an icon, so the label is what a screen reader says.
 */
const MediaButton = ({ label, testID, onPress, children }: MediaButtonProps) => (
  <Pressable role="button" aria-label={label} testID={testID} onPress={onPress} style={styles.button}>
    {children}
  </Pressable>
);

interface ProductMediaProps {
  name: string;
  images: readonly string[];
  /** Missing while the product loads. Until then there is only the picture of the pressed tile. */
  skuNumber?: string;
}

/** The photos, the videos and the 360° view of a part. A press opens them on the full screen. */
export function ProductMedia({ name, images, skuNumber = '' }: ProductMediaProps) {
  const navigation = useNavigation();
  // A ref, because the page is needed only at a press and a change needs no render. It can lie
  // past the photos: with 3 photos, index 3 is a video or 360° page, and the enlarge button then
  // opens photo 0.
  const page = useRef(0);
  const { data: inventory } = use360InventoryQuery();
  // The pending flag stays true while there is no SKU or no result yet. The 360° button waits for
  // it, because a video button that came later would push it down. After a failed request the list
  // is empty and the 360° button can appear.
  const { data: videos = [], isPending: mayHaveVideos } = useQuery({
    queryKey: ['product-videos', skuNumber],
    // The SKU is part of the query key, so each part has its own cached videos.
    queryFn: () => getVideos(skuNumber),
    enabled: !!skuNumber,
  });
  // Undefined until the inventory has arrived, and for parts that it doesn't list. Both the 360°
  // page and its button depend on this.
  const threeSixtyImage = inventory?.skus?.[skuNumber];

  // The tab supplies the screen and its own params, while the product and the 360° image are the
  // same for each screen. The images are copied because the prop is a readonly array.
  const open = (tab: NavigatorScreenParams<PreviewRoutes>) =>
    navigation.navigate('PhotoPreviewModalNavigator', {
      ...tab,
      product: { name, images: [...images], videos },
      threeSixtyImage,
    });
  // The index counts photos only. It matches the page of the carousel because the photos come
  // first there.
  const openPhoto = (selectedIndex: number) =>
    open({ screen: 'PhotoPreviewScreen', params: { selectedIndex } });
  const openVideos = () => open({ screen: 'VideoPreviewScreen', params: {} });
  const openThreeSixty = () => open({ screen: 'ThreeSixtyImageScreen', params: {} });

  return (
    <View>
      <CarouselView
        data={images.map((image) => ({ uri: getImageUrl(image) }))}
        onScroll={(index) => {
          // Comes from the carousel once a swipe has passed the middle between two pages.
          page.current = index;
        }}
        renderItem={({ uri }, index, width) => (
          <Pressable
            role="button"
            aria-label={`${name}, picture ${index + 1}`}
            testID={`${uri}-${index}`}
            onPress={() => openPhoto(index)}
            style={styles.page}
          >
            <KVImage source={{ uri }} resizeMode="contain" style={getSquare(width)} />
          </Pressable>
        )}
        hasVideo={videos.length > 0}
        renderVideoItem={(width) => (
          <Pressable role="button" aria-label={`Videos of ${name}`} onPress={openVideos}>
            <VideoThumbnail width={width} height={PAGE_HEIGHT} />
          </Pressable>
        )}
        hasThreeSixtyImage={!!threeSixtyImage}
        renderThreeSixtyImageItem={(width) => (
          <Pressable
            role="button"
            aria-label={`${name} from all sides`}
            onPress={openThreeSixty}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <ThreeSixtyImageThumbnail width={width} height={PAGE_HEIGHT} src={threeSixtyImage!.thumbnail} />
          </Pressable>
        )}
      />
      {!!skuNumber && (
        <View style={styles.buttons}>
          {images.length > 0 && (
            <MediaButton
              label="Enlarge the pictures"
              testID="image-viewer-button"
              onPress={() => openPhoto(page.current < images.length ? page.current : 0)}
            >
              <Icon svg={ActionZoom} color="600" />
            </MediaButton>
          )}
          {videos.length > 0 && (
            <MediaButton label="Play the videos" testID="video-player-button" onPress={openVideos}>
              <Icon svg={PlayCircle} color="600" />
            </MediaButton>
          )}
          {threeSixtyImage && !mayHaveVideos && (
            <MediaButton
              label="360 images button double tap to activate"
              testID="three-sixty-image-button"
              onPress={openThreeSixty}
            >
              <Icon svg={Svg360Image} color="600" />
            </MediaButton>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The largest square that fits a page: a width of 390 gives 230 by 230, and a width of 200 gives
 * 200 by 200.
 */
const getSquare = (width: number) => {
  const size = Math.min(width, PAGE_HEIGHT);
  return { width: size, height: size };
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', height: PAGE_HEIGHT },
  pressed: { opacity: 0.7 },
  // The first button is in the middle. Later ones appear below it, so that no button moves under a finger.
  buttons: { position: 'absolute', top: (PAGE_HEIGHT - BUTTON_SIZE) / 2, right: 16 },
  button: { alignItems: 'center', justifyContent: 'center', width: BUTTON_SIZE, height: BUTTON_SIZE },
});
