/*
 * Shows the shared core deposit text in an OrderSheet, without parameters or state.
 */
import { Body } from '@/components/kv-mobile-components/typography';
import { coreDepositDescription } from '@/core/constants';
import { OrderSheet } from './OrderSheet';

export const CoreDepositDetails = () => (
  <OrderSheet title="Core Deposit Details">
    <Body>{coreDepositDescription}</Body>
  </OrderSheet>
);
