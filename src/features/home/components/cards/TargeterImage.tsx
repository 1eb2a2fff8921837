/*
 * Shows one picture across the whole window and opens its link when pressed. While loading, a
 * skeleton of the same size holds the place; without a picture, nothing is drawn.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, type PressableProps, useWindowDimensions } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { handleTargeterPress, type Targeter, type TargeterNavigation } from './targeters';

/**
 * Other props of `Pressable` are spread last, so a caller can replace the label, the handler or
 * the disabled state. `testID` is the exception: it goes to the picture.
 */
interface TargeterImageProps extends PressableProps {
  targeter?: Targeter;
  aspectRatio: number;
  loading?: boolean;
}

/** An advertising picture in the full width of the screen. */
export function TargeterImage({
  targeter: { imagePath, imageLink, altText = 'Image' } = {},
  aspectRatio,
  loading = false,
  testID,
  ...others
}: TargeterImageProps) {
  const navigation = useNavigation<TargeterNavigation>();
  const { width } = useWindowDimensions();
  // The height follows from the ratio of width to height: a window of 390 points and a ratio of 2
  // give 195.
  const size = { width, height: width / aspectRatio };
  if (loading) return <SkeletonBar style={size} />;
  if (!imagePath) return null;
  const open = () => {
    trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Targeter Image' });
    void handleTargeterPress(imageLink ?? '', navigation);
  };
  return (
    <Pressable role="button" aria-label={altText} disabled={!imageLink} onPress={open} {...others}>
      <KVImage source={{ uri: imagePath }} resizeMode="stretch" testID={testID} style={size} />
    </Pressable>
  );
}
