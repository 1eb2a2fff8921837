import { StyleSheet, View } from 'react-native';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { getImageUrl } from '@/features/catalogue/api/getImageUrl';
import { CarouselView, PAGINATION_HEIGHT } from './CarouselView';

/** Of a page of the carousel. */
export const PAGE_HEIGHT = 300 - PAGINATION_HEIGHT;

interface ProductMediaProps {
  name: string;
  images: readonly string[];
}

/** What there is to see of a part. */
export function ProductMedia({ name, images }: ProductMediaProps) {
  return (
    <CarouselView
      data={images.map((image) => ({ uri: getImageUrl(image) }))}
      renderItem={({ uri }, index, width) => (
        <View style={styles.page}>
          <KVImage
            alt={`${name}, picture ${index + 1}`}
            source={{ uri }}
            resizeMode="contain"
            style={getSquare(width)}
          />
        </View>
      )}
    />
  );
}

const getSquare = (width: number) => {
  const side = Math.min(width, PAGE_HEIGHT);
  return { width: side, height: side };
};

const styles = StyleSheet.create({ page: { alignItems: 'center', height: PAGE_HEIGHT } });
