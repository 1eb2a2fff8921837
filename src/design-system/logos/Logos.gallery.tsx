import type { ReactNode } from 'react';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';
import { View } from '../view/View';
import { logoVariants } from './logoVariants';
import { KestrovaLogo } from './KestrovaLogo';
import { CorridaLogo, PlovanLofiLogo, PlovanLogo, TavrinLogo } from './partnerLogos';

const forms = Object.keys(logoVariants) as (keyof typeof logoVariants)[];

const OnGround = ({ name, children }: { name: string; children: ReactNode }) => (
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

export default {
  'every form at its own size': (
    <View gap={3}>
      {forms.map((variant) => (
        <OnGround key={variant} name={variant}>
          <KestrovaLogo variant={variant} />
        </OnGround>
      ))}
    </View>
  ),
  'at the head of sign-in and rewards, 170 × 40': (
    <View gap={3}>
      <KestrovaLogo variant="full" width={170} height={40} />
      <KestrovaLogo variant="rewards-full" width={170} height={40} />
    </View>
  ),
  'one side given, capped': (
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
