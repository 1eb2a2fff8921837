import { Asset } from 'expo-asset';
import type { ImageSourcePropType } from 'react-native';

interface Size {
  width?: number | null;
  height?: number | null;
}

/** The size that a bundled picture has, or that an address record carries. */
export function getIntrinsicSize(source: ImageSourcePropType): Size {
  if (Array.isArray(source)) return {};
  // react-native-web has no `Image.resolveAssetSource`.
  const { width, height }: Size = typeof source === 'number' ? Asset.fromModule(source) : source;
  return { width, height };
}
