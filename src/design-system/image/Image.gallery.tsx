/*
 * Shows `Image` with given sizes, a size from its source, and each kind of fallback. The sources
 * are data addresses, so the pictures need no network.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { Text } from '../text/Text';
import { View } from '../view/View';
import { Image } from './Image';

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 64">
  <path fill="#FCDFCC" d="M0 0h96v64H0z"/><circle cx="48" cy="32" r="22" fill="#202124"/>
  <circle cx="48" cy="32" r="12" fill="#F26D0D"/></svg>`;
/**
 * The encoding is needed because the colours contain `#`, which would otherwise start the
 * address's fragment and cut the drawing off.
 */
const wheel = { uri: `data:image/svg+xml,${encodeURIComponent(drawing)}` };
/**
 * The data isn't a picture, so the load fails and the fallback shows.
 */
const missing = { uri: 'data:image/png;base64,broken' };

/**
 * The last image of the first group has no size props and takes 48 × 32 from its source.
 * `fallback` without a value is `true`, the empty grey box.
 */
export default {
  'sized, contained, rounded': (
    <View direction="row" align="center" gap={3}>
      <Image source={wheel} alt="A wheel" width={96} height={64} />
      <Image source={wheel} alt="A wheel" width={64} height={64} displayMode="contain" borderRadius="small" />
      <Image source={wheel} alt="A wheel" width={64} height={64} borderRadius="round" />
      <Image source={{ ...wheel, width: 48, height: 32 }} alt="A wheel in the size of its record" />
    </View>
  ),
  'after a failed load: grey box, text, another picture': (
    <LightAndDark>
      <View direction="row" align="center" gap={3}>
        <Image source={missing} alt="A wheel" width={88} height={64} borderRadius="small" fallback />
        <Image
          source={missing}
          width={88}
          height={64}
          fallback={<Text variant="small-body">No picture</Text>}
        />
        <Image source={missing} alt="A wheel" width={96} height={64} fallback={wheel} />
      </View>
    </LightAndDark>
  ),
};
