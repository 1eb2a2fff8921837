/*
 * Shows boxes that keep their own state, in their various states and with short, long and composed
 * labels, then boxes that take their state from a group.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { Text } from '../text/Text';
import { Checkbox } from './Checkbox';

/**
 * In the group, `['Brembo']` checks only the second box, because a box is checked when the group's
 * list contains its value.
 */
export default {
  alone: (
    <LightAndDark>
      <Checkbox label="Save address to profile" />
      <Checkbox label="In stock at my store" defaultChecked />
      <Checkbox label="Same day" disabled />
      <Checkbox label="Ceramic" disabled defaultChecked />
      <Checkbox label="I have read the terms of the review programme, and what I write here is my own experience with the part on my own car." />
      <Checkbox
        ariaLabel="Copper grease"
        label={
          <Text variant="main-body">
            Copper grease, <Text variant="inline-link">$6.49</Text>
          </Text>
        }
      />
    </LightAndDark>
  ),
  'in a group': (
    <Checkbox.Group ariaLabel="Brand" defaultValue={['Brembo']}>
      <Checkbox label="Bosch" value="Bosch" />
      <Checkbox label="Brembo" value="Brembo" />
    </Checkbox.Group>
  ),
};
