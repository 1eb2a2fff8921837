import { useMemo } from 'react';
import type { ImageProps } from 'react-native';
import { getKnownCookies } from '@/core/cookies/cookies';
import { isRetailerHost } from '@/core/environment/hosts';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { getAddress, PlaceholderImage } from './PlaceholderImage';

/**
 * Returns the request headers for a picture. Cookies are sent only to the retailer's own hosts. Bundled pictures need
 * no headers.
 */
function getImageHeaders(address: string): Record<string, string> | undefined {
  if (!address || !ServiceModuleBridge.env) return undefined;
  // On Android, picture requests fail if a header has non-ASCII letters, such as the "é" in a vehicle's name.
  const cookies = isRetailerHost(address) ? getKnownCookies().replace(/[^ -~]/g, '') : '';
  return {
    'Content-Type': 'application/json;charset=UTF-8',
    Accept: 'application/json, text/plain',
    'X-Requested-By': ServiceModuleBridge.xRequestedBy,
    'User-Agent': ServiceModuleBridge.getUserAgent(),
    ...(cookies && { Cookie: cookies }),
  };
}

/** A picture of a product or of the shop's content, requested with the app's headers and cookies. */
export default function KVImage(props: ImageProps) {
  const address = getAddress(props.source);
  // Memoized, because a phone reloads a picture when its headers change.
  const headers = useMemo(() => getImageHeaders(address), [address]);
  return <PlaceholderImage {...props} reportAs="ProductImageView" headers={headers} />;
}

/** A picture that needs no headers or cookies. */
export const KVSimpleImage = (props: ImageProps) => (
  <PlaceholderImage {...props} reportAs="KVSimpleImage" isNewForEachAddress />
);
