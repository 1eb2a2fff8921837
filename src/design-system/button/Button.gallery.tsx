/*
 * Draws the button in its nine variants, once for each size and state, then a few cases of icons
 * and tight room. `inEachVariant` turns a set of props into one such series, so a new state needs
 * only one more entry in the export.
 */
import { View } from 'react-native';
import { LightAndDark } from '../gallery/LightAndDark';
import { Cart, ChevronDown, Close, ExternalLink } from '../icons/icons';
import { Button, type ButtonProps } from './Button';

/**
 * Centred, because a row stretches its children by default, and the pills would become as high as
 * the icon button.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;
/**
 * Has no entry for "icon", which is drawn without a label and named by its `title`.
 */
const labels = {
  primary: 'Add to cart',
  secondary: 'Change store',
  tertiary: 'See reviews',
  super: 'Checkout',
  ghost: 'Not now',
  chevron: 'Shop brake pads',
  pill: 'Free pickup',
  'pill-secondary': 'Next day',
} as const;

/**
 * The props come after `variant`, so a `variant` among them would replace that of the whole
 * series.
 */
const inEachVariant = (props: ButtonProps) => (
  <LightAndDark>
    {(['primary', 'secondary', 'tertiary', 'super', 'ghost', 'chevron'] as const).map((variant) => (
      <Button key={variant} variant={variant} {...props}>
        {labels[variant]}
      </Button>
    ))}
    <View style={row}>
      {(['pill', 'pill-secondary'] as const).map((variant) => (
        <Button key={variant} variant={variant} {...props}>
          {labels[variant]}
        </Button>
      ))}
      <Button variant="icon" startIcon={Close} title="Close" {...props} />
    </View>
  </LightAndDark>
);

export default {
  small: inEachVariant({}),
  large: inEachVariant({ size: 'large' }),
  disabled: inEachVariant({ disabled: true }),
  loading: inEachVariant({ loading: true }),
  'with icons, as wide as the label': (
    <LightAndDark>
      <View style={row}>
        <Button startIcon={Cart} iconColor="on-primary">
          View (3)
        </Button>
        <Button variant="secondary" endIcon={ChevronDown}>
          Sort
        </Button>
        <Button variant="ghost" endIcon={ExternalLink} disabled>
          Manual
        </Button>
        <Button loading>Wait</Button>
      </View>
    </LightAndDark>
  ),
  'a long label in little room': (
    <View style={{ width: 200 }}>
      <Button variant="secondary">Save this address to my profile</Button>
    </View>
  ),
};
