/*
 * Passes a source and a style on to the platform's `Image`.
 */
import { Image, type ImageProps } from 'react-native';

const SharedImage = ({ source, style }: Pick<ImageProps, 'source' | 'style'>) => (
  <Image source={source} style={style} />
);

export default SharedImage;
