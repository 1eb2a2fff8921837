import { useEffect, useState } from 'react';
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
import { onReconnect } from '@/platform/network-state/onReconnect';

const loading = require('../assets/images/skeleton-square.png');
const comingSoon = require('../assets/images/img-coming-soon.png');

/** The address of a picture from the web; a picture of the app has none. */
export const getAddress = (source?: ImageSourcePropType): string =>
  (source && typeof source === 'object' && (source as ImageURISource).uri) || '';

interface PlaceholderImageProps extends ImageProps {
  /** Begins the report of a picture that can't be loaded. */
  reportAs: string;
  /** What a phone sends along. React Native forgets those in `source`. */
  headers?: Record<string, string>;
  /** Draws a new address from scratch, so that the old picture doesn't stay until the new one has come. */
  isNewForEachAddress?: boolean;
}

/** A picture with one drawing in its place while it loads, and another once it has failed. */
export function PlaceholderImage({
  reportAs,
  isNewForEachAddress = false,
  source,
  style,
  onError: _onError,
  ...others
}: PlaceholderImageProps) {
  const address = getAddress(source);
  // A phone would leave the place empty.
  const isMissing = !address && 'uri' in Object(source);
  // Another picture may come in its place.
  const [failedAddress, setFailedAddress] = useState<string>();
  // Whoever walks out of the store's Wi-Fi loses the pictures that are on their way.
  useEffect(
    () => (failedAddress ? onReconnect(() => setFailedAddress(undefined)) : undefined),
    [failedAddress],
  );

  const handleError = ({ nativeEvent }: ImageErrorEvent) => {
    const error: unknown = nativeEvent?.error || 'Unknown error occurs';
    setFailedAddress(address);
    notifyAboutError(`${reportAs}: ${address} ${String(error)} `, { url: address, error });
  };

  if (isMissing || failedAddress === address)
    return (
      <View style={styles.failed}>
        <Image resizeMode="contain" {...others} style={[styles.unsized, style]} source={comingSoon} />
      </View>
    );
  return (
    <Image
      key={isNewForEachAddress ? address : undefined}
      {...others}
      style={[!!address && styles.unsized, style]}
      defaultSource={loading}
      source={source}
      onError={handleError}
    />
  );
}

const styles = StyleSheet.create({
  // The drawing in its place would else bring its own size along.
  unsized: { width: 'auto', height: 'auto' },
  failed: { flexDirection: 'row', maxHeight: 200 },
});
