import { useState } from 'react';
import {
  Image,
  type ImageErrorEvent,
  type ImageProps,
  type ImageSourcePropType,
  type ImageURISource,
  StyleSheet,
  View,
} from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';

const loading = require('../assets/images/skeleton-square.png');
const comingSoon = require('../assets/images/img-coming-soon.png');

/** The address of a picture from the web; a picture of the app has none. */
export const getAddress = (source?: ImageSourcePropType): string =>
  (source && typeof source === 'object' && (source as ImageURISource).uri) || '';

interface PlaceholderImageProps extends ImageProps {
  /** Begins the report of a picture that can't be loaded. */
  reportAs: string;
  /** Draws a new address from scratch, so that the old picture doesn't stay until the new one has come. */
  isNewForEachAddress?: boolean;
}

/** A picture with one drawing in its place while it loads, and another for good once it has failed. */
export function PlaceholderImage({
  reportAs,
  isNewForEachAddress = false,
  source,
  style,
  onError: _onError,
  ...others
}: PlaceholderImageProps) {
  const address = getAddress(source);
  const look = [!!address && styles.fromWeb, style];
  // Lists use their rows again, with another picture.
  const [failedAddress, setFailedAddress] = useState<string>();

  const handleError = ({ nativeEvent }: ImageErrorEvent) => {
    const error: unknown = nativeEvent?.error || 'Unknown error occurs';
    setFailedAddress(address);
    notifyAboutError(`${reportAs}: ${address} ${String(error)} `, { url: address, error });
  };

  if (failedAddress === address)
    return (
      <View style={styles.failed}>
        <Image resizeMode="contain" {...others} style={look} source={comingSoon} />
      </View>
    );
  return (
    <Image
      key={isNewForEachAddress ? address : undefined}
      {...others}
      style={look}
      defaultSource={loading}
      source={source}
      onError={handleError}
    />
  );
}

const styles = StyleSheet.create({
  // A browser otherwise gives it the size of the drawing until it is there.
  fromWeb: { width: 'auto', height: 'auto' },
  failed: { flexDirection: 'row', flexWrap: 'wrap', maxHeight: 200 },
});
