/*
 * Builds the icon set that the gallery lists and the index test compares with the design system's
 * exports. Each `createIcon` call runs once, on import, and gives a component that draws on a 24 ×
 * 24 grid. `lines` are stroked, while `shape` is filled by SVG's default nonzero rule: a hole has
 * to run against the outline around it, so reversing a subpath can fill the hole.
 */
import { mark } from '../logos/mark';
import { carWithBadge } from './carWithBadge';
import { createIcon } from './createIcon';

/**
 * One outline goes round the three knobs and the two bars between them, so nothing is cut out.
 */
export const ActionShare = createIcon('ActionShare', {
  shape:
    'M18,16.08C17.24,16.08 16.56,16.38 16.04,16.85L8.91,12.7C8.96,12.47 9,12.24 9,12C9,11.76 8.96,11.53 8.91,11.3L15.96,7.19C16.5,7.69 17.21,8 18,8A3,3 0 0,0 21,5A3,3 0 0,0 18,2A3,3 0 0,0 15,5C15,5.24 15.04,5.47 15.09,5.7L8.04,9.81C7.5,9.31 6.79,9 6,9A3,3 0 0,0 3,12A3,3 0 0,0 6,15C6.79,15 7.5,14.69 8.04,14.19L15.16,18.34C15.11,18.55 15.08,18.77 15.08,19C15.08,20.61 16.39,21.91 18,21.91C19.61,21.91 20.92,20.61 20.92,19A2.92,2.92 0 0,0 18,16.08Z',
});

/**
 * The lens has its centre at (9, 9), and so has the plus in it.
 */
export const ActionZoom = createIcon('ActionZoom', {
  shape:
    'M9,2A7,7 0 0,1 16,9C16,10.57 15.5,12 14.61,13.19L15.41,14H16L22,20L20,22L14,16V15.41L13.19,14.61C12,15.5 10.57,16 9,16A7,7 0 0,1 2,9A7,7 0 0,1 9,2M8,5V8H5V10H8V13H10V10H13V8H10V5H8Z',
});

export const Add = createIcon('Add', { lines: 'M12 4.5v15M4.5 12h15' });

/**
 * The face is a disc of radius 8.5 round (12, 13.5).
 */
export const AlarmClock = createIcon('AlarmClock', {
  shape:
    'M12 5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17M15.9 17.1 11 14.2V8.5h2v4.6l3.9 2.3zM6.9 2 2 6.1l1.45 1.7 4.9-4.1zM17.1 2l-1.45 1.7 4.9 4.1L22 6.1z',
});

/**
 * Only the last bar ends in `Z`; a fill closes the others by itself.
 */
export const Barcode = createIcon('Barcode', {
  shape:
    'M2,6H4V18H2V6M5,6H6V18H5V6M7,6H10V18H7V6M11,6H12V18H11V6M14,6H16V18H14V6M17,6H20V18H17V6M21,6H22V18H21V6Z',
});

/**
 * Counting clockwise as 1, the inner square gets −1 + 1 − 1 = −1. That isn't zero, so it is filled
 * again inside the opening.
 */
export const CalendarFilled = createIcon('CalendarFilled', {
  shape:
    'M19 19.5h-14v-11h14m-3-7v2h-8v-2h-2v2h-1c-1.11 0-2 0.89-2 2v14a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-14c0-1.11-0.9-2-2-2h-1v-2m-1 11h-5v5h5v-5z',
});

/**
 * After the first `M` the moves are relative, so a change to one part can shift the parts after
 * it.
 */
export const Car = createIcon('Car', {
  shape:
    'M5 10l1.5-4.5h11l1.5 4.5m-1.5 5a1.5 1.5 0 0 1-1.5-1.5 1.5 1.5 0 0 1 1.5-1.5 1.5 1.5 0 0 1 1.5 1.5 1.5 1.5 0 0 1-1.5 1.5m-11 0a1.5 1.5 0 0 1-1.5-1.5 1.5 1.5 0 0 1 1.5-1.5 1.5 1.5 0 0 1 1.5 1.5 1.5 1.5 0 0 1-1.5 1.5m12.42-10c-0.2-0.58-0.76-1-1.42-1h-11c-0.66 0-1.22 0.42-1.42 1l-2.08 6v8a1 1 0 0 0 1 1h1a1 1 0 0 0 1-1v-1h12v1a1 1 0 0 0 1 1h1a1 1 0 0 0 1-1v-8l-2.08-6z',
});

/**
 * The basket and the two wheels don't overlap, so their directions don't affect each other.
 */
export const Cart = createIcon('Cart', {
  shape:
    'M17,18C15.89,18 15,18.89 15,20A2,2 0 0,0 17,22A2,2 0 0,0 19,20C19,18.89 18.1,18 17,18M1,2V4H3L6.6,11.59L5.24,14.04C5.09,14.32 5,14.65 5,15A2,2 0 0,0 7,17H19V15H7.42A0.25,0.25 0 0,1 7.17,14.75C7.17,14.7 7.18,14.66 7.2,14.63L8.1,13H15.55C16.3,13 16.96,12.58 17.3,11.97L20.88,5.5C20.95,5.34 21,5.17 21,5A1,1 0 0,0 20,4H5.21L4.27,2M7,18C5.89,18 5,18.89 5,20A2,2 0 0,0 7,22A2,2 0 0,0 9,20C9,18.89 8.1,18 7,18Z',
});

/**
 * The hook and the dot both run clockwise, as `carWithBadge` needs.
 */
export const CheckFit = createIcon('CheckFit', {
  shape: carWithBadge(
    'M13.2 6.9a2.8 2.8 0 1 1 3.7 2.65v.55h-1.8V7.9h.9a1 1 0 1 0-1-1zM15.1 10.9h1.8v1.7h-1.8z',
  ),
});

export const Checkmark = createIcon('Checkmark', { lines: 'M4 12.5l5.25 5.25L20 7' });

export const CheckmarkCircle = createIcon('CheckmarkCircle', {
  shape:
    'M12 2C6.5 2 2 6.5 2 12S6.5 22 12 22 22 17.5 22 12 17.5 2 12 2M10 17L5 12L6.41 10.59L10 14.17L17.59 6.58L19 8L10 17Z',
});

/**
 * `ChevronUp` mirrored at y 12: the tip moves from 9 to 15.
 */
export const ChevronDown = createIcon('ChevronDown', { lines: 'M6 9l6 6 6-6' });

/**
 * `ChevronRight` mirrored at x 12: the tip moves from 15 to 9.
 */
export const ChevronLeft = createIcon('ChevronLeft', { lines: 'M15 6l-6 6 6 6' });

/**
 * The second chevron is the first one moved 7 units to the right.
 */
export const ChevronLeftDouble = createIcon('ChevronLeftDouble', {
  lines: 'M11.5 6.5L6 12l5.5 5.5M18.5 6.5L13 12l5.5 5.5',
});

export const ChevronRight = createIcon('ChevronRight', { lines: 'M9 6l6 6-6 6' });

/**
 * `ChevronLeftDouble` mirrored at x 12: tips at 6 and 13 become 18 and 11.
 */
export const ChevronRightDouble = createIcon('ChevronRightDouble', {
  lines: 'M12.5 6.5L18 12l-5.5 5.5M5.5 6.5L11 12l-5.5 5.5',
});

export const ChevronUp = createIcon('ChevronUp', { lines: 'M6 15l6-6 6 6' });

export const Clock = createIcon('Clock', {
  shape:
    'M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2M16.2,16.2L11,13V7H12.5V12.2L17,14.9L16.2,16.2Z',
});

/**
 * Both strokes span 5.5 to 18.5, which leaves equal margins on all sides.
 */
export const Close = createIcon('Close', { lines: 'M5.5 5.5l13 13M18.5 5.5l-13 13' });

/**
 * The lid ends at y 11 and the box starts at y 12. The slot from x 11 to 13 goes through both.
 */
export const Credit = createIcon('Credit', {
  shape:
    'M9.06,1.93C7.17,1.92 5.33,3.74 6.17,6H3A2,2 0 0,0 1,8V10A1,1 0 0,0 2,11H11V8H13V11H22A1,1 0 0,0 23,10V8A2,2 0 0,0 21,6H17.83C19,2.73 14.6,0.42 12.57,3.24L12,4L11.43,3.22C10.8,2.33 9.93,1.94 9.06,1.93M9,4C9.89,4 10.34,5.08 9.71,5.71C9.08,6.34 8,5.89 8,5A1,1 0 0,1 9,4M15,4C15.89,4 16.34,5.08 15.71,5.71C15.08,6.34 14,5.89 14,5A1,1 0 0,1 15,4M2,12V20A2,2 0 0,0 4,22H20A2,2 0 0,0 22,20V12H13V20H11V12H2Z',
});

export const ExclamationCircle = createIcon('ExclamationCircle', {
  shape:
    'M13,13H11V7H13M13,17H11V15H13M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2Z',
});

/**
 * The triangle comes last in the path, but only direction matters to the fill, not order.
 */
export const ExclamationTriangle = createIcon('ExclamationTriangle', {
  shape: 'M13 14H11V9H13M13 18H11V16H13M1 21H23L12 2L1 21Z',
});

/**
 * The frame stops at (11, 4.25) and (19.75, 13) to leave its corner free for the arrow.
 */
export const ExternalLink = createIcon('ExternalLink', {
  lines: 'M11 4.25H5.25v14.5h14.5V13M14.5 4.25h5.25V9.5M19 5l-8.5 8.5',
});

export const Fit = createIcon('Fit', {
  shape: carWithBadge('M13.97 7.53L15.20 8.76L18.13 5.83L19.47 7.17L15.20 11.44L12.63 8.87z'),
});

/**
 * Draws a cart with a slash whose ends touch the grid's edges at x 0 and y 24.
 */
export const IconError = createIcon('IconError', {
  shape:
    'M22.73,22.73L1.27,1.27L0,2.54L4.39,6.93L6.6,11.59L5.25,14.04C5.09,14.32 5,14.65 5,15A2,2 0 0,0 7,17H14.46L15.84,18.38C15.34,18.74 15,19.33 15,20A2,2 0 0,0 17,22C17.67,22 18.26,21.67 18.62,21.16L21.46,24L22.73,22.73M7.42,15A0.25,0.25 0 0,1 7.17,14.75L7.2,14.63L8.1,13H10.46L12.46,15H7.42M15.55,13C16.3,13 16.96,12.59 17.3,11.97L20.88,5.5C20.96,5.34 21,5.17 21,5A1,1 0 0,0 20,4H6.54L15.55,13M7,18A2,2 0 0,0 5,20A2,2 0 0,0 7,22A2,2 0 0,0 9,20A2,2 0 0,0 7,18Z',
});

/**
 * The only parts are a filled dot round (12, 6) and a stem from y 10.25 to 19.5.
 */
export const Info = createIcon('Info', {
  lines: 'M12 10.25v9.25',
  shape: 'M10.25 6a1.75 1.75 0 1 0 3.5 0a1.75 1.75 0 1 0-3.5 0',
});

/**
 * `ExclamationCircle` upside down: its bar at y 7 to 13 becomes the stem at 11 to 17.
 */
export const InfoCircle = createIcon('InfoCircle', {
  shape:
    'M13,9H11V7H13M13,17H11V11H13M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2Z',
});

/**
 * The two strings form one path, so their directions count together wherever the outlines overlap.
 */
export const Kv = createIcon('Kv', { shape: mark.letter + mark.nut });

/**
 * The arc ends at (17.2, 6.9), on the long side of the arrowhead, so move both together.
 */
export const KvRefresh = createIcon('KvRefresh', {
  lines: 'M18.5 15.2A7.25 7.25 0 1 1 17.2 6.9',
  shape: 'M20.5 3.5v7.25h-7.25z',
});

export const NoFit = createIcon('NoFit', {
  shape: carWithBadge(
    'M17.34 8L18.90 9.56L17.56 10.90L16 9.34L14.44 10.90L13.10 9.56L14.66 8L13.10 6.44L14.44 5.10L16 6.66L17.56 5.10L18.90 6.44z',
  ),
});

/**
 * The clock's hands run clockwise, like the opening they lie in. They are still filled: −1 + 1 + 1
 * = 1, which isn't zero.
 */
export const OrderHistory = createIcon('OrderHistory', {
  shape:
    'M21 11.11V5C21 3.9 20.11 3 19 3H14.82C14.4 1.84 13.3 1 12 1S9.6 1.84 9.18 3H5C3.9 3 3 3.9 3 5V19C3 20.11 3.9 21 5 21H11.11C12.37 22.24 14.09 23 16 23C19.87 23 23 19.87 23 16C23 14.09 22.24 12.37 21 11.11M12 3C12.55 3 13 3.45 13 4S12.55 5 12 5 11 4.55 11 4 11.45 3 12 3M6 7H18V9H6V7M9.08 17H6V15H9.08C9.03 15.33 9 15.66 9 16S9.03 16.67 9.08 17M6 13V11H11.11C10.5 11.57 10.04 12.25 9.68 13H6M16 21C13.24 21 11 18.76 11 16S13.24 11 16 11 21 13.24 21 16 18.76 21 16 21M16.5 16.25L19.36 17.94L18.61 19.16L15 17V12H16.5V16.25Z',
});

/**
 * The eye spans x 1 to 23 as in `PasswordShow`, so swapping the two icons doesn't shift it.
 */
export const PasswordHidden = createIcon('PasswordHidden', {
  shape:
    'M11.83,9L15,12.16C15,12.11 15,12.05 15,12A3,3 0 0,0 12,9C11.94,9 11.89,9 11.83,9M7.53,9.8L9.08,11.35C9.03,11.56 9,11.77 9,12A3,3 0 0,0 12,15C12.22,15 12.44,14.97 12.65,14.92L14.2,16.47C13.53,16.8 12.79,17 12,17A5,5 0 0,1 7,12C7,11.21 7.2,10.47 7.53,9.8M2,4.27L4.28,6.55L4.73,7C3.08,8.3 1.78,10 1,12C2.73,16.39 7,19.5 12,19.5C13.55,19.5 15.03,19.2 16.38,18.66L16.81,19.08L19.73,22L21,20.73L3.27,3M12,7A5,5 0 0,1 17,12C17,12.64 16.87,13.26 16.64,13.82L19.57,16.75C21.07,15.5 22.27,13.86 23,12C21.27,7.61 17,4.5 12,4.5C10.6,4.5 9.26,4.75 8,5.2L10.17,7.35C10.74,7.13 11.35,7 12,7Z',
});

/**
 * The open ring lies between the pupil's radius of 3 and the circle of radius 5.
 */
export const PasswordShow = createIcon('PasswordShow', {
  shape:
    'M12,9A3,3 0 0,0 9,12A3,3 0 0,0 12,15A3,3 0 0,0 15,12A3,3 0 0,0 12,9M12,17A5,5 0 0,1 7,12A5,5 0 0,1 12,7A5,5 0 0,1 17,12A5,5 0 0,1 12,17M12,4.5C7,4.5 2.73,7.61 1,12C2.73,16.39 7,19.5 12,19.5C17,19.5 21.27,16.39 23,12C21.27,7.61 17,4.5 12,4.5Z',
});

export const PlayCircle = createIcon('PlayCircle', {
  shape: 'M10,16.5V7.5L16,12M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2Z',
});

/**
 * The handle starts on the rim: (14.4, 14.4) is about 6.22 from the centre (10, 10), and the
 * radius is 6.25.
 */
export const Search = createIcon('Search', {
  lines: 'M10 16.25a6.25 6.25 0 1 0 0-12.5 6.25 6.25 0 0 0 0 12.5M14.4 14.4l6.1 6.1',
});

/**
 * Here the disc runs clockwise and the bar counterclockwise, the reverse of `InfoCircle` with the
 * same effect.
 */
export const StepperMinus = createIcon('StepperMinus', {
  shape: 'M12 1a11 11 0 0 1 0 22a11 11 0 0 1 0-22zM6.5 10.75v2.5h11v-2.5z',
});

/**
 * The plus spans 6.5 to 17.5 both ways, matching the bar of `StepperMinus`.
 */
export const StepperPlus = createIcon('StepperPlus', {
  shape:
    'M12 1a11 11 0 0 1 0 22a11 11 0 0 1 0-22zM10.75 6.5v4.25H6.5v2.5h4.25v4.25h2.5v-4.25h4.25v-2.5h-4.25V6.5z',
});

export const Svg360Image = createIcon('Svg360Image', {
  lines:
    'M8.5 15.6C5.4 15 3.25 13.6 3.25 12c0-2.35 3.9-4.25 8.75-4.25S20.75 9.65 20.75 12c0 1.75-2.15 3.25-5.25 3.9',
  shape: 'M8.5 11.2v9L13.2 15.7z',
});

/**
 * The hole has a radius of 1.5 round (5.5, 5.5).
 */
export const TagFilled = createIcon('TagFilled', {
  shape:
    'M5.5,7A1.5,1.5 0 0,1 4,5.5A1.5,1.5 0 0,1 5.5,4A1.5,1.5 0 0,1 7,5.5A1.5,1.5 0 0,1 5.5,7M21.41,11.58L12.41,2.58C12.05,2.22 11.55,2 11,2H4C2.89,2 2,2.89 2,4V11C2,11.55 2.22,12.05 2.59,12.41L11.58,21.41C11.95,21.77 12.45,22 13,22C13.55,22 14.05,21.77 14.41,21.41L21.41,14.41C21.78,14.05 22,13.55 22,13C22,12.44 21.77,11.94 21.41,11.58Z',
});

export const Warranty = createIcon('Warranty', {
  shape:
    'M10,17L6,13L7.41,11.59L10,14.17L16.59,7.58L18,9M12,1L3,5V11C3,16.55 6.84,21.74 12,23C17.16,21.74 21,16.55 21,11V5L12,1Z',
});
