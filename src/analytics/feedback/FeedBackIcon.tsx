import Svg, { Path } from 'react-native-svg';

/** A speech bubble, with the exclamation mark cut out of it. */
export const FeedBackIcon = () => (
  <Svg aria-hidden width={14} height={15} viewBox="0 0 14 15">
    <Path
      fill="#ffffff"
      fillRule="evenodd"
      d="M2 0H12A2 2 0 0 1 14 2V9A2 2 0 0 1 12 11H7L3 15V11H2A2 2 0 0 1 0 9V2A2 2 0 0 1 2 0ZM6.2 2H7.8V6.4H6.2ZM6.2 7.6H7.8V9.2H6.2Z"
    />
  </Svg>
);
