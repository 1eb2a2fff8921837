/*
 * Makes the icon components of the tab bar, each from a single outline. `createTabIcon` binds a
 * shape, a view box and a size, and the component it returns needs only `isFocused`, which picks
 * the fill colour.
 */
import { Path, Svg } from '@/platform/svg';
import { colors } from '@/components/kv-mobile-components/colors/colors';

/** Outlines of the Material Design Icons (Apache-2.0), cut to their edges: see src/design-system/icons/NOTICE.md. */
const shapes = {
  home: 'M10,20V14H14V20H19V12H22L12,3L2,12H5V20H10Z',
  bag: 'M12,13A5,5 0 0,1 7,8H9A3,3 0 0,0 12,11A3,3 0 0,0 15,8H17A5,5 0 0,1 12,13M12,3A3,3 0 0,1 15,6H9A3,3 0 0,1 12,3M19,6H17A5,5 0 0,0 12,1A5,5 0 0,0 7,6H5C3.89,6 3,6.89 3,8V20A2,2 0 0,0 5,22H19A2,2 0 0,0 21,20V8C21,6.89 20.1,6 19,6Z',
  pin: 'M12,11.5A2.5,2.5 0 0,1 9.5,9A2.5,2.5 0 0,1 12,6.5A2.5,2.5 0 0,1 14.5,9A2.5,2.5 0 0,1 12,11.5M12,2A7,7 0 0,0 5,9C5,14.25 12,22 12,22C12,22 19,14.25 19,9A7,7 0 0,0 12,2Z',
  car: 'M5,11L6.5,6.5H17.5L19,11M17.5,16A1.5,1.5 0 0,1 16,14.5A1.5,1.5 0 0,1 17.5,13A1.5,1.5 0 0,1 19,14.5A1.5,1.5 0 0,1 17.5,16M6.5,16A1.5,1.5 0 0,1 5,14.5A1.5,1.5 0 0,1 6.5,13A1.5,1.5 0 0,1 8,14.5A1.5,1.5 0 0,1 6.5,16M18.92,6C18.72,5.42 18.16,5 17.5,5H6.5C5.84,5 5.28,5.42 5.08,6L3,12V20A1,1 0 0,0 4,21H5A1,1 0 0,0 6,20V19H18V20A1,1 0 0,0 19,21H20A1,1 0 0,0 21,20V12L18.92,6Z',
  person:
    'M12,4A4,4 0 0,1 16,8A4,4 0 0,1 12,12A4,4 0 0,1 8,8A4,4 0 0,1 12,4M12,14C16.42,14 20,15.79 20,18V20H4V18C4,15.79 7.58,14 12,14Z',
};

/**
 * The view box cuts away the empty margin of the outline, so that shapes of different extent fill
 * their space. It must enclose the shape's coordinates, or the edges are clipped.
 */
const createTabIcon = (shape: keyof typeof shapes, viewBox: string, width = 20, height = 20) =>
  function TabIcon({ isFocused }: { isFocused: boolean }) {
    // Hidden from screen readers, because the label beside it already names the tab.
    return (
      <Svg aria-hidden width={width} height={height} viewBox={viewBox}>
        <Path d={shapes[shape]} fill={isFocused ? colors.orange1 : colors.gray5} />
      </Svg>
    );
  };

export const HomeIcon = createTabIcon('home', '2 2 20 20');
/**
 * The bag reaches from 3 to 21 across and from 1 to 22 down. The box starts at 1.5 to make it
 * square, with 1.5 units free on each side.
 */
export const ShopIcon = createTabIcon('bag', '1.5 1 21 21');
/**
 * The pin is 14 units wide and 20 high, so it is drawn at one unit per pixel.
 */
export const StoreIcon = createTabIcon('pin', '5 2 14 20', 14, 20);
export const VehicleIcon = createTabIcon('car', '1.3 5 21.4 16', 20, 14);
/**
 * The figure fills 16 by 16 units and is enlarged by 20 / 16 = 1.25.
 */
export const AccountIcon = createTabIcon('person', '4 4 16 16');
