/*
 * Shows the toggle off and on, enabled and disabled. All four are uncontrolled, so `defaultValue`
 * sets where they start.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { Toggle } from './Toggle';

const attributes = { 'aria-label': 'Order updates' };

export default {
  toggle: (
    <LightAndDark>
      <Toggle attributes={attributes} />
      <Toggle attributes={attributes} defaultValue />
      <Toggle attributes={attributes} disabled />
      <Toggle attributes={attributes} disabled defaultValue />
    </LightAndDark>
  ),
};
