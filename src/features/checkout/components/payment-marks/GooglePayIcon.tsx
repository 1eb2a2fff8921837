/*
 * Draws the Google Pay mark as four stroked arcs followed by the letters, on a white pill unless
 * isFramed is false. It has no size of its own, so the parent must give it one, best in the ratio
 * of the viewBox, 752 / 400 = 1.88.
 */
import { Path, Svg } from '@/platform/svg';
import { letters } from './letters';

/**
 * The colour reaches the letters alone. The arcs and the frame keep their fixed colours.
 */
interface GooglePayIconProps {
  /** Of the word, on dark ground. */
  color?: string;
  /** Whether it stands in a frame, as beside a payment. */
  isFramed?: boolean;
}

/** Fills what it stands in. */
export const GooglePayIcon = ({ color = '#3C4043', isFramed = true }: GooglePayIconProps) => (
  <Svg aria-hidden viewBox="0 0 752 400" width="100%" height="100%">
    {isFramed && (
      <Path
        d="M200 12h352a188 188 0 0 1 0 376h-352a188 188 0 0 1 0-376z"
        fill="#FFFFFF"
        stroke="#3C4043"
        strokeWidth={14}
      />
    )}
    <Path d="M290 150a72 72 0 0 0-100-6" fill="none" stroke="#EA4335" strokeWidth={30} />
    <Path d="M190 144a72 72 0 0 0-8 92" fill="none" stroke="#FBBC04" strokeWidth={30} />
    <Path d="M182 236a72 72 0 0 0 100 12" fill="none" stroke="#34A853" strokeWidth={30} />
    <Path d="M282 248a72 72 0 0 0 22-54h-64" fill="none" stroke="#4285F4" strokeWidth={30} />
    <Path
      d={letters.pay}
      fill="none"
      stroke={color}
      strokeWidth={0.8}
      transform="translate(362 124) scale(28 34)"
    />
  </Svg>
);
