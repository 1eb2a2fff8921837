/*
 * Shows radio buttons in a group, which starts with one chosen and has a disabled one, and on
 * their own, where each keeps its own state, with disabled ones both checked and unchecked.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { Radio } from './Radio';

export default {
  'in a group': (
    <LightAndDark>
      <Radio.Group ariaLabel="How would you like your code?" defaultValue="text">
        <Radio label="Text message to (***) ***-0142" value="text" />
        <Radio label="E-mail to j***@example.com" value="mail" />
        <Radio label="Phone call" value="call" disabled />
      </Radio.Group>
    </LightAndDark>
  ),
  alone: (
    <LightAndDark>
      <Radio label="Front axle" />
      <Radio label="Rear axle" defaultChecked />
      <Radio label="Both" disabled />
      <Radio label="None" disabled defaultChecked />
    </LightAndDark>
  ),
};
