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

/** Returns the URL of a remote picture, or an empty text for a bundled one. */
export const getAddress = (source?: ImageSourcePropType): string =>
  (source && typeof source === 'object' && (source as ImageURISource).uri) || '';

interface PlaceholderImageProps extends ImageProps {
  /** The prefix of the error report when the picture fails to load. */
  reportAs: string;
  /** Request headers on a phone. React Native ignores the headers in `source`. */
  headers?: Record<string, string>;
  /** Remounts the picture when the URL changes, so that the old picture disappears at once. */
  isNewForEachAddress?: boolean;
}

/** A picture with one placeholder while it loads, and another one after an error. */
export function PlaceholderImage({
  reportAs,
  isNewForEachAddress = false,
  source,
  style,
  onError: _onError,
  ...others
}: PlaceholderImageProps) {
  const address = getAddress(source);
  // On a phone, a missing URL causes no error event.
  const isMissing = !address && 'uri' in Object(source);
  // Stores the URL, because the source may change.
  const [failedAddress, setFailedAddress] = useState<string>();
  // Pictures that fail when the network changes, such as on leaving the store's Wi-Fi, are loaded again.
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
  // Overrides the placeholder's own size.
  unsized: { width: 'auto', height: 'auto' },
  failed: { flexDirection: 'row', maxHeight: 200 },
});
