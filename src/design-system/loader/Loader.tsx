import type { StyleProp, ViewStyle } from 'react-native';
import { Inline } from './Inline';
import { Spinner } from './Spinner';

export type LoaderColor = 'accent' | 'primary' | 'secondary';

interface LoaderProps {
  /** "spinner" is for a page or a block. The default, three dots, fits into a control. */
  variant?: 'spinner' | 'inline';
  /** The size of the spinner. */
  size?: 'small' | 'large';
  color?: LoaderColor;
  style?: StyleProp<ViewStyle>;
}

export const Loader = ({ variant, size, color, style }: LoaderProps) =>
  variant === 'spinner' ? (
    <Spinner size={size} color={color} style={style} />
  ) : (
    <Inline color={color} style={style} />
  );
