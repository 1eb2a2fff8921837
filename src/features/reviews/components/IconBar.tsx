import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';

export interface IconBarProps {
  name?: KVIconList;
  size?: number;
  color?: string;
  /** Called with the number of the star, from 1. */
  onIconTap?: (star: number) => void;
  readonly?: boolean;
  /** From 0. */
  position: number;
  totalCount: number;
  filled?: boolean;
  /** "custom" shows a picture instead of the icon. */
  type?: 'icon' | 'custom';
  selectedIconImage?: ImageSourcePropType;
  emptyIconImage?: ImageSourcePropType;
  isAccessible?: boolean;
  /** Whether it is the last star of the rating. */
  isChosen?: boolean;
  iconWrapperStyle?: StyleProp<ViewStyle>;
}

/** One star. A press gives a rating, unless `readonly` is set. */
export function IconBar({
  name = KVIconList.starFilled,
  size = 16,
  color = colors.orange2,
  onIconTap,
  readonly = false,
  position,
  totalCount,
  filled = false,
  type = 'icon',
  selectedIconImage,
  emptyIconImage,
  isAccessible = true,
  isChosen = false,
  iconWrapperStyle,
}: IconBarProps) {
  const star = position + 1;
  const picture = filled ? selectedIconImage : emptyIconImage;
  const content =
    type === 'custom' && picture ? (
      <Image source={picture} style={{ width: size, height: size }} />
    ) : (
      <SharedIcon icon={name} size={size} color={color} />
    );
  const testID = `rating-button-${star}-${filled ? 'filled' : 'empty'}`;
  if (readonly)
    return (
      <View testID={testID} style={iconWrapperStyle}>
        {content}
      </View>
    );
  return (
    <Pressable
      testID={testID}
      onPress={() => onIconTap?.(star)}
      {...(isAccessible
        ? {
            role: 'button',
            'aria-label': `Press to rate ${star} out of ${totalCount}`,
            // Browsers use `aria-pressed`, phones `accessibilityState`.
            'aria-pressed': isChosen,
            accessibilityState: { selected: isChosen },
          }
        : { accessible: false, 'aria-hidden': true, tabIndex: -1 })}
      style={iconWrapperStyle}
    >
      {content}
    </Pressable>
  );
}
