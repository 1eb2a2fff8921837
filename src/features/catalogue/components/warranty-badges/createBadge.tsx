import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Drawing, type DrawingComponent, type DrawingProps } from '@/design-system/icon/Drawing';
import { PixelRatio } from 'react-native';
import { Path } from '@/platform/svg';

/** The outer and the inner edge of the shield. */
const shield =
  'M11 0C8.6 2 5.2 3 1 3 .4 3 0 3.4 0 4V12C0 18.2 4.2 22.6 11 25 17.8 22.6 22 18.2 22 12V4C22 3.4 21.6 3 21 3 16.8 3 13.4 2 11 0Z' +
  'M11 2.6C13.6 4.3 16.6 4.95 20 5V12C20 17.1 16.7 20.7 11 22.9 5.3 20.7 2 17.1 2 12V5C5.4 4.95 8.4 4.3 11 2.6Z';

/**
 * Creates a shield with a mark in it. The badge scales with the font, because the text beside it continues its number.
 */
export function createBadge(name: string, mark: string): DrawingComponent {
  const Badge = (props: DrawingProps) => {
    const scale = PixelRatio.getFontScale();
    return (
      <Drawing aria-hidden width={15 * scale} height={16 * scale} viewBox="0 0 22 25" {...props}>
        <Path d={shield + mark} fill={colors.orange2} />
      </Drawing>
    );
  };
  Badge.displayName = name;
  return Badge;
}
