/*
 * Renders a picture in a given or intrinsic size and replaces it after a failed load. An error
 * sets `failed`, and the next render picks one of three results: a grey box round an element,
 * another image, or the same image if there is no fallback. Width and height are settled
 * separately, with the props before the source's own size, and the border radius is worked out
 * from the result.
 */
import { Asset } from 'expo-asset';
import { isValidElement, type ReactElement, useMemo, useState } from 'react';
import {
  type DimensionValue,
  Image as PlatformImage,
  type ImageProps as PlatformImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { toAria } from '../accessibility/toAria';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import { type Responsive, useResponsiveProps } from '../view/useResponsiveProps';
import { type BorderRadius, getBorderRadius } from '../view/viewStyles';

interface Size {
  width?: number | null;
  height?: number | null;
}

/** The size of a bundled image, or the size given with its address. */
function getIntrinsicSize(source: ImageSourcePropType): Size {
  // A list of sources has no single size, so the props have to give one.
  if (Array.isArray(source)) return {};
  // react-native-web has no `Image.resolveAssetSource`.
  const { width, height }: Size = typeof source === 'number' ? Asset.fromModule(source) : source;
  return { width, height };
}

const sheet = createStyles((theme) => ({
  root: { maxWidth: '100%' },
  fallback: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: theme['unit-3'],
    backgroundColor: theme['color-100'],
  },
}));

export interface ImageProps {
  source: ImageSourcePropType;
  /** The accessible name. */
  alt?: string;
  width?: Responsive<DimensionValue>;
  height?: Responsive<DimensionValue>;
  borderRadius?: BorderRadius;
  displayMode?: PlatformImageProps['resizeMode'];
  /** Shown after a failed load: an element in a grey box, `true` for the empty box, or another image. */
  fallback?: ReactElement | boolean | ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  attributes?: Partial<PlatformImageProps>;
}

/**
 * Elements and image sources can both be objects, so elements have to be ruled out explicitly. A
 * number, as for a bundled image, counts as a source.
 */
const isSource = (fallback: ImageProps['fallback']): fallback is ImageSourcePropType =>
  !!fallback && fallback !== true && !isValidElement(fallback);

/**
 * Once the fallback shows, a new `source` isn't tried. Where elements are reused, such as in a recycling list, use the
 * image's address as `key`.
 */
export function Image({
  source,
  alt,
  width: givenWidth,
  height: givenHeight,
  borderRadius,
  displayMode,
  fallback,
  style,
  attributes = {},
}: ImageProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const { responsive } = useResponsiveProps();
  const [failed, setFailed] = useState(false);

  // Stays undefined when no fallback is given, so a failure then leaves the image in place.
  const shownFallback = failed && fallback ? fallback : undefined;
  // The intrinsic size has to come from the picture that is shown, which may be the fallback.
  const picture = isSource(shownFallback) ? shownFallback : source;
  const intrinsic = useMemo(() => getIntrinsicSize(picture), [picture]);
  const givenSize = { width: responsive(givenWidth), height: responsive(givenHeight) };

  // The size comes after `style` and wins over it. An empty or zero side is left out, so `style`
  // can still set that side.
  const getSizeStyles = (size: typeof givenSize) => [
    { borderRadius: getBorderRadius(borderRadius, size, theme) },
    style,
    !!size.width && { width: size.width },
    !!size.height && { height: size.height },
  ];

  // The box uses only the given size, as the failed picture's own size doesn't apply to it. React
  // renders nothing for `true`, which leaves the box empty.
  if (shownFallback && !isSource(shownFallback)) {
    return (
      <View style={[styles.root, styles.fallback, ...(getSizeStyles(givenSize) as StyleProp<ViewStyle>[])]}>
        {shownFallback}
      </View>
    );
  }

  // Each side falls back on its own: a width of 40 for a 75 × 75 source gives 40 × 75, without
  // keeping the proportions. A given 0 is kept and leads to the warning below.
  const size = { width: givenSize.width ?? intrinsic.width, height: givenSize.height ?? intrinsic.height };
  const described = { accessible: true, role: 'img', 'aria-label': alt } as const;
  if (!size.width || !size.height) {
    console.warn(
      shownFallback
        ? 'Non-local fallback images should have both "width" and "height" defined to be rendered!'
        : 'Non-local images should have both "width" and "height" defined to be rendered!',
    );
  }
  if (shownFallback) {
    return (
      <PlatformImage
        {...described}
        testID="qz-image"
        source={picture}
        style={[styles.root, styles.fallback, ...getSizeStyles(size)]}
      />
    );
  }
  // The order of props matters: role, label and handlers come after `attributes` and replace what
  // it holds. The handlers therefore call the caller's own `onLoad` and `onError` themselves.
  return (
    <PlatformImage
      {...toAria(attributes)}
      {...described}
      source={source}
      resizeMode={displayMode}
      onLoad={(event) => {
        // Without a fallback the image stays mounted after a failure, so a later source can load
        // and clear the state.
        setFailed(false);
        attributes.onLoad?.(event);
      }}
      onError={(event) => {
        setFailed(true);
        attributes.onError?.(event);
      }}
      style={[styles.root, ...getSizeStyles(size)]}
    />
  );
}
