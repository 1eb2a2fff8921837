import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { DefaultRenderVideo } from './DefaultRenderVideo';
import { useGalleryPage } from './GalleryContext';
import { usePaging } from './usePaging';

export function VideoGalleryItem() {
  const { item, index, length } = useGalleryPage();
  const { follow, settle } = usePaging();
  const pan = Gesture.Pan()
    .minDistance(10)
    .onUpdate(({ translationX }) => follow(translationX))
    .onEnd(settle);
  return (
    <GestureDetector gesture={pan} touchAction="none">
      <View style={styles.page}>
        <DefaultRenderVideo item={item} label={`Play video ${index + 1} of ${length}`} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
