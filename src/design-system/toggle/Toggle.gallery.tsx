import { LightAndDark } from '../gallery/LightAndDark';
import { Toggle } from './Toggle';

const named = { 'aria-label': 'Order updates' };

export default {
  toggle: (
    <LightAndDark>
      <Toggle attributes={named} />
      <Toggle attributes={named} defaultValue />
      <Toggle attributes={named} disabled />
      <Toggle attributes={named} disabled defaultValue />
    </LightAndDark>
  ),
};
