/*
 * Icons for changing a quantity, drawn as single paths in one colour and hidden from screen
 * readers, so the button around them must carry the label.
 */
import { colors } from '@/components/kv-mobile-components';
import { Path, Svg } from '@/platform/svg';

interface IconProps {
  color?: string;
}

/**
 * The bar runs from 2.5 to 14.5, so the viewBox is 17 wide to keep it centred at 8.5.
 */
export const SubtractIcon = ({ color = colors.black }: IconProps) => (
  <Svg aria-hidden testID="subtract-icon" width={16} height={16} viewBox="0 0 17 16">
    <Path d="M2.5 7.35h12v1.3h-12z" fill={color} />
  </Svg>
);

export const AddIcon = ({ color = colors.black }: IconProps) => (
  <Svg aria-hidden testID="add-icon" width={16} height={16} viewBox="0 0 16 16">
    <Path d="M7.35 2h1.3v5.35H14v1.3H8.65V14h-1.3V8.65H2v-1.3h5.35z" fill={color} />
  </Svg>
);

export const TrashIcon = ({
  color = colors.black,
  width = 15,
  height = 18,
}: IconProps & { width?: number; height?: number }) => (
  <Svg aria-hidden testID="trash-icon" width={width} height={height} viewBox="0 0 15 18">
    <Path
      d="M5 0h5l1 1.5h4V3H0V1.5h4zM1 4.5h13V15.5A2.5 2.5 0 0 1 11.5 18h-8A2.5 2.5 0 0 1 1 15.5zM4.25 7v8.5h1.5V7zM9.25 7v8.5h1.5V7z"
      fill={color}
    />
  </Svg>
);
