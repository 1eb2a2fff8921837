import type { SvgPlatform } from './types';

/** Drawn by the browser itself. Here react-native-svg would make a touchable object of each line, at every start. */
export const Svg: SvgPlatform['Svg'] = ({ testID, ...others }) => (
  <svg data-testid={testID} style={likeView} {...others} />
);
export const Path: SvgPlatform['Path'] = (props) => <path {...props} />;
/** As a picture: in the page itself, a drawing from elsewhere could run scripts. */
export const SvgText: SvgPlatform['SvgText'] = ({ xml, testID, ...size }) => (
  <img
    {...size}
    data-testid={testID}
    alt=""
    src={`data:image/svg+xml,${encodeURIComponent(xml)}`}
    style={{ maxWidth: '100%' }}
  />
);

/** In a row it keeps its size, and below it there is no room for the tails of letters. */
const likeView = { display: 'block', flexShrink: 0 };
