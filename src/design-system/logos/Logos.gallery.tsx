/*
 * Shows the Kestrova logo in its variants, at the size two screens use, and with only a width or a
 * height, followed by the partner logos. The list of variants is read from `logoVariants`, so a
 * new one appears here without further changes.
 */
import type { ReactNode } from 'react';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';
import { View } from '../view/View';
import { logoVariants } from './logoVariants';
import { KestrovaLogo } from './KestrovaLogo';
import { CorridaLogo, PlovanLofiLogo, PlovanLogo, TavrinLogo } from './partnerLogos';

/**
 * `Object.keys` returns plain strings, so the cast restores the names that the `variant` prop
 * accepts.
 */
const variants = Object.keys(logoVariants) as (keyof typeof logoVariants)[];

/**
 * The name is both the caption and the choice of backdrop: one that starts with "light" is shown
 * on the primary colour, any other on the normal background.
 */
const LogoExample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View gap={1}>
    <Text variant="small-body">{name}</Text>
    <View
      padding={12}
      style={{ alignItems: 'flex-start' }}
      backgroundColor={name.startsWith('light') ? 'primary' : 'background'}
    >
      {children}
    </View>
  </View>
);

/**
 * In the example with a maximum, the width of 300 is cut to 120. The last logo is drawn through
 * Icon at size 16, which shows that a logo component can also serve as an icon's drawing.
 */
export default {
  'every variant at its own size': (
    <View gap={3}>
      {variants.map((variant) => (
        <LogoExample key={variant} name={variant}>
          <KestrovaLogo variant={variant} />
        </LogoExample>
      ))}
    </View>
  ),
  'as on the sign-in and rewards screens, 170 × 40': (
    <View gap={3}>
      <KestrovaLogo variant="full" width={170} height={40} />
      <KestrovaLogo variant="rewards-full" width={170} height={40} />
    </View>
  ),
  'only a width or a height, and a maximum width': (
    <View gap={3}>
      <KestrovaLogo width={300} maxWidth={120} />
      <KestrovaLogo height={64} />
    </View>
  ),
  'the other logos': (
    <View style={{ alignItems: 'flex-start' }} gap={4}>
      <PlovanLogo />
      <PlovanLofiLogo />
      <CorridaLogo />
      <TavrinLogo />
      <Icon svg={PlovanLogo} size={16} />
    </View>
  ),
};
