import { Body } from '@/components/kv-mobile-components/typography';
import { OrderSheet } from './OrderSheet';

const coreDepositDescription =
  'A "Core" is an item that has the ability to be rebuilt by the manufacturer using new replacement parts. Rebuilding these items helps to reduce product cost as well as aid in recycling efforts which helps the environment. When the old part is returned to Kestrova, we refund the core deposit to you.';

export const CoreDepositDetails = () => (
  <OrderSheet title="Core Deposit Details">
    <Body>{coreDepositDescription}</Body>
  </OrderSheet>
);
