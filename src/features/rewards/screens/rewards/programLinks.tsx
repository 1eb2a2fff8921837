/*
 * Holds the rows of the programme's link list as plain data: a title, a subtitle, a finished icon
 * and the address to open. `createIcon` wraps the path data of each icon in an SVG of the same
 * size and colour, so the icons differ only in their shape. The list is built once, when the
 * module loads.
 */
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { CONTACT_REWARDS_URL, FAQ_URL, TERMS_AND_CONDITIONS_URL } from '@/core/constants';
import { Path, Svg } from '@/platform/svg';

/**
 * `as const` keeps each title as a literal type, so code that uses these values can be checked
 * against the exact wording.
 */
export const PROGRAM_RULES_TYPES = {
  TERMS_AND_CONDITIONS: 'Terms & Conditions',
  FAQ: "FAQ's",
  EMAIL_CONTACT_FORM: 'Email Contact Form',
} as const;

// The paths come from Material Design Icons. Their licence is in `NOTICE.md` of the design system's icons.
const createIcon = (d: string) => (
  <Svg aria-hidden viewBox="0 0 24 24" width={32} height={32}>
    <Path d={d} fill={colors.orange2} />
  </Svg>
);

/**
 * The order here is the order on the screen. Titles must be unique, since `AboutProgram` uses them
 * as React keys. `Icon` is an element, not a component, despite its capital letter: it is rendered
 * as `{Icon}`, and `<Icon />` would fail.
 */
export const LINKS = [
  {
    title: PROGRAM_RULES_TYPES.TERMS_AND_CONDITIONS,
    subtitle: 'Learn more about how the Kestrova Rewards Program works.',
    Icon: createIcon(
      'M13,9H18.5L13,3.5V9M6,2H14L20,8V20A2,2 0 0,1 18,22H6C4.89,22 4,21.1 4,20V4C4,2.89 4.89,2 6,2M15,18V16H6V18H15M18,14V12H6V14H18Z',
    ),
    webUrl: TERMS_AND_CONDITIONS_URL,
  },
  {
    title: PROGRAM_RULES_TYPES.FAQ,
    subtitle: 'Get answers to frequently asked questions about Kestrova Rewards.',
    Icon: createIcon(
      'M18,15H6L2,19V3A1,1 0 0,1 3,2H18A1,1 0 0,1 19,3V14A1,1 0 0,1 18,15M23,9V23L19,19H8A1,1 0 0,1 7,18V17H21V8H22A1,1 0 0,1 23,9M8.19,4C7.32,4 6.62,4.2 6.08,4.59C5.56,5 5.3,5.57 5.31,6.36L5.32,6.39H7.25C7.26,6.09 7.35,5.86 7.53,5.7C7.71,5.55 7.93,5.47 8.19,5.47C8.5,5.47 8.76,5.57 8.94,5.75C9.12,5.94 9.2,6.2 9.2,6.5C9.2,6.82 9.13,7.09 8.97,7.32C8.83,7.55 8.62,7.75 8.36,7.91C7.85,8.25 7.5,8.55 7.31,8.82C7.11,9.08 7,9.5 7,10H9C9,9.69 9.04,9.44 9.13,9.26C9.22,9.08 9.39,8.9 9.64,8.74C10.09,8.5 10.46,8.21 10.75,7.81C11.04,7.41 11.19,7 11.19,6.5C11.19,5.74 10.92,5.13 10.38,4.68C9.85,4.23 9.12,4 8.19,4M7,11V13H9V11H7M13,13H15V11H13V13M13,4V10H15V4H13Z',
    ),
    webUrl: FAQ_URL,
  },
  {
    title: PROGRAM_RULES_TYPES.EMAIL_CONTACT_FORM,
    subtitle: 'Submit a form, so we can help answer your questions.',
    Icon: createIcon(
      'M20,8L12,13L4,8V6L12,11L20,6M20,4H4C2.89,4 2,4.89 2,6V18A2,2 0 0,0 4,20H20A2,2 0 0,0 22,18V6C22,4.89 21.1,4 20,4Z',
    ),
    webUrl: CONTACT_REWARDS_URL,
  },
];
