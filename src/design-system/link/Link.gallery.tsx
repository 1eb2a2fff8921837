/*
 * Shows links in a wrapping row, inside a sentence long enough to break across lines, and centred
 * alone, followed by a bare Actionable with its own text. Inside the sentence the link is a nested
 * text that flows with the words, and elsewhere it is a pressable.
 */
import { View } from 'react-native';
import { LightAndDark } from '../gallery/LightAndDark';
import { Text } from '../text/Text';
import { Actionable } from './Actionable';
import { Link } from './Link';

/**
 * Only the examples with this address open something. The others have neither `href` nor
 * `onPress`, so pressing them does nothing.
 */
const page = 'https://example.com/rules';

export default {
  'beside each other': (
    <LightAndDark>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 24 }}>
        <Link size="small">Save for later</Link>
        <Link size="small">Remove</Link>
        <Link size="small" disabled>
          Move to cart
        </Link>
        <Link size="large" variant="plain" style={{ fontWeight: 'bold' }}>
          (800) 555-0142
        </Link>
      </View>
    </LightAndDark>
  ),
  'in a sentence': (
    <LightAndDark>
      <Text variant="main-body">
        Credits are applied once your whole order has been processed. Terms may vary with where you live. See{' '}
        <Link size="inherit" href={page}>
          Rewards Program Rules, in which each and every exception is listed
        </Link>{' '}
        before you sign up.
      </Text>
    </LightAndDark>
  ),
  'centred on its own': (
    <Link size="small" style={{ alignSelf: 'center' }}>
      Skip for now
    </Link>
  ),
  actionable: (
    <Actionable href={page}>
      <Text decoration="underline" variant="small-body">
        Contact Us.
      </Text>
    </Actionable>
  ),
};
