/*
 * Shows the progress bar with its label in each position, and the step indicator at the start, in
 * the middle, past the end and with a single step.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { ProgressBar } from './ProgressBar';
import { ProgressIndicator } from './ProgressIndicator';

const steps = ['Delivery', 'Payment', 'Review'];

/**
 * The second bar is filled to 3 / 5 = 60%. In the third indicator the value equals the number of
 * steps, so all of them look finished.
 */
export default {
  bar: (
    <LightAndDark>
      <ProgressBar label="Credits" value={40} />
      <ProgressBar label="3 of 5" value={3} max={5} labelAlign="right" />
      <ProgressBar label="Saving your photos" value={100} labelAlign="top" />
    </LightAndDark>
  ),
  indicator: (
    <LightAndDark>
      <ProgressIndicator steps={steps} value={0} />
      <ProgressIndicator steps={steps} value={1} getLabelText={(step, count) => `Step ${step} of ${count}`} />
      <ProgressIndicator steps={steps} value={3} />
      <ProgressIndicator steps={['Shipping']} value={0} />
    </LightAndDark>
  ),
};
