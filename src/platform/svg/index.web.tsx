import type { SvgPlatform } from './types';

/** Uses the browser's own SVG elements. At every start, react-native-svg would create a touchable object for each path. */
export const Svg: SvgPlatform['Svg'] = ({ testID, ...others }) => (
  <svg data-testid={testID} style={likeView} {...others} />
);
export const Path: SvgPlatform['Path'] = (props) => <path {...props} />;
/** Rendered as an image: inside the page, an external drawing could run scripts. */
export const SvgXml: SvgPlatform['SvgXml'] = ({ xml, testID, ...size }) => (
  <img
    {...size}
    data-testid={testID}
    alt=""
    src={`data:image/svg+xml,${encodeURIComponent(xml)}`}
    style={{ maxWidth: '100%' }}
  />
);

/** Keeps its size in a row, and has no gap below it as inline images do. */
const likeView = { display: 'block', flexShrink: 0 };
