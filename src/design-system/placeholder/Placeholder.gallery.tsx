/*
 * Shows placeholders with the default look, with inverted colours, and with a given size, radius
 * and text.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { Placeholder } from './Placeholder';

export default {
  'plain, inverted, sized': (
    <LightAndDark>
      <Placeholder />
      <Placeholder inverted />
      <Placeholder w={200} h={80} br={16}>
        Picture of the product
      </Placeholder>
    </LightAndDark>
  ),
};
