/*
 * Shows the text area in four states under one label, so that the differences come from the state
 * alone.
 */
import { FormControl } from '../form-control/FormControl';
import { LightAndDark } from '../gallery/LightAndDark';
import { TextArea } from './TextArea';

/**
 * The wrong one gets its error from the form control around it, which also holds the message,
 * while the disabled one is set by its own prop.
 */
export default {
  'empty, filled, wrong, disabled': (
    <LightAndDark>
      <TextArea label="Your review" required />
      <TextArea
        label="Your review"
        defaultValue="Quiet from the first mile, and the clips that come with them fit. Twenty minutes a side with a jack and a 14 mm socket."
      />
      <FormControl hasError>
        <TextArea label="Your review" defaultValue="Good" />
        <FormControl.Error>Please write at least 50 characters</FormControl.Error>
      </FormControl>
      <TextArea label="Your review" disabled />
    </LightAndDark>
  ),
};
