import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { KVSimpleImage } from '@/components/kv-mobile-components/images/KVImage';
import { Caption } from '@/components/kv-mobile-components/typography';

export const MAX_PHOTOS = 6;

interface ImageCollectionProps {
  photos: readonly string[];
  onPhotoPress: (url: string) => void;
}

/** The photos of a review that is being written. */
export const ImageCollection = ({ photos, onPhotoPress }: ImageCollectionProps) =>
  photos.length === 0 ? (
    <Caption color={colors.gray5}>Add up to {MAX_PHOTOS}</Caption>
  ) : (
    <View style={styles.row}>
      {photos.map((url, index) => (
        <Pressable
          key={url}
          testID={`main-section-image-${url}`}
          role="button"
          aria-label={`Delete photo ${index + 1}`}
          onPress={() => onPhotoPress(url)}
          style={styles.photo}
        >
          <KVSimpleImage source={{ uri: url }} resizeMode="cover" style={styles.picture} />
          <View style={styles.close}>
            <SharedIcon icon={KVIconList.closeFilled} size={16} color={colors.gray6} />
          </View>
        </Pressable>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -3 },
  photo: { width: `${100 / MAX_PHOTOS}%`, aspectRatio: 1, minHeight: 44, padding: 3 },
  picture: { flex: 1, borderRadius: 4, backgroundColor: colors.gray1 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
});
