/*
 * Provides named examples of accordions, each drawn through `LightAndDark`: single ones in the
 * list style, and a group in the filled style.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { Text } from '../text/Text';
import { Accordion } from './Accordion';
import { AccordionGroup } from './AccordionGroup';

const fits = <Text>Fits the 2.5L four-cylinder engine. Check the part number on the old pads first.</Text>;

/**
 * "Reviews" starts open by its own `defaultOpen`. In the group, "pickup" starts open because its
 * name is in `defaultOpenItems`, and both accordions take `filled` from the group.
 */
export default {
  list: (
    <LightAndDark>
      <Accordion headerOptions={{ label: 'Product details' }}>{fits}</Accordion>
      <Accordion headerOptions={{ label: 'Reviews', auxiliaryLabel: '128' }} defaultOpen>
        {fits}
      </Accordion>
      <Accordion headerOptions={{ label: 'Warranty' }} disabled>
        {fits}
      </Accordion>
    </LightAndDark>
  ),
  'filled group': (
    <LightAndDark>
      <AccordionGroup variant="filled" defaultOpenItems={['pickup']}>
        <Accordion name="pickup" headerOptions={{ label: 'Free store pickup' }}>
          {fits}
        </Accordion>
        <Accordion name="delivery" headerOptions={{ label: 'Next day delivery' }}>
          {fits}
        </Accordion>
      </AccordionGroup>
    </LightAndDark>
  ),
};
