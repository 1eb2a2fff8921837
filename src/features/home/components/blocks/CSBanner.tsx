import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import type { BannerEntry } from '../../state/contentRecords';
import { toWebUrl } from '../../state/toWebUrl';

const aspectRatios: Partial<Record<string, number>> = {
  'Pencil Banner': 320 / 41,
  XSmall: 343 / 100,
  Small: 343 / 150,
  Medium: 343 / 200,
  Large: 343 / 250,
  XLarge: 343 / 300,
};
export const mapAssetSizeToAspectRatio = (size = ''): number => aspectRatios[size] ?? 1;

interface CSBannerProps {
  content?: BannerEntry;
  testID?: string;
}

/** A picture that links to a page of the web site. Renders nothing without a picture. */
export function CSBanner({ content = {}, testID }: CSBannerProps) {
  const navigation = useNavigation();
  const { link, image, asset_size: size } = content;
  if (!image?.image_url) return null;
  const handleBannerPress = () => openInAppBrowser({ url: toWebUrl(link ?? ''), navigation });
  return (
    <Pressable
      role="button"
      aria-label={image.alt_text ?? 'Banner'}
      disabled={!link}
      onPress={handleBannerPress}
      style={styles.banner}
    >
      <KVImage
        source={{ uri: image.image_url }}
        resizeMode="stretch"
        testID={testID}
        style={[styles.picture, { aspectRatio: mapAssetSizeToAspectRatio(size) }]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ banner: { width: '100%' }, picture: { width: '100%', height: 'auto' } });
