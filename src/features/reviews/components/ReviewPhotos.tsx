import { useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVSimpleImage } from '@/components/kv-mobile-components/images/KVImage';
import type { ReviewPhoto } from '../state/reviewRecords';

/** This number of photos fits beside each other on every phone. */
const FITTING_PHOTOS = 2;

export function ReviewPhotos({ photos }: { photos: readonly ReviewPhoto[] }) {
  const navigation = useNavigation();
  const imageUrls = photos.map(({ sizes }) => sizes.normal.url);
  const open = (selectedIndex: number) =>
    navigation.navigate('PhotoPreviewModalNavigator', {
      screen: 'PhotoPreviewScreen',
      params: { imageUrls, selectedIndex },
    });
  return (
    <ScrollView
      horizontal
      scrollEnabled={photos.length > FITTING_PHOTOS}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.photos}
    >
      {imageUrls.map((url, index) => (
        <Pressable
          key={url}
          testID={`review-item-${url}`}
          role="button"
          aria-label={`Photo ${index + 1} of ${photos.length}`}
          onPress={() => open(index)}
        >
          <KVSimpleImage source={{ uri: url }} resizeMode="cover" style={styles.photo} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  photos: { gap: 8, paddingVertical: 4 },
  photo: { width: 114, height: 83, borderRadius: 4, backgroundColor: colors.gray1 },
});
