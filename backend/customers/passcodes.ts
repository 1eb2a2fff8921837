import { randomInt } from 'node:crypto';
import type { State } from '../server/state';
import type { Customer } from '../world/types';

const minutes = 10;
const MAX_TRIES = 5;

/** Sends a code that signs the customer in once. The code before it becomes invalid. */
export function sendPasscode(state: State, customer: Customer, to: string) {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  customer.passcode = { code, expires: Date.now() + minutes * 60_000, wrongTries: 0 };
  state.messages.push({ to, text: `Your Kestrova code is ${code}. It is good for ${minutes} minutes.` });
}

/** Whether this is the code that was sent. After too many wrong attempts, the right one is refused, too. */
export function redeemPasscode(customer: Customer, typedCode: string) {
  const { passcode } = customer;
  if (!passcode || passcode.expires < Date.now() || passcode.wrongTries >= MAX_TRIES) return false;
  if (typedCode !== passcode.code) {
    passcode.wrongTries += 1;
    return false;
  }
  delete customer.passcode;
  return true;
}
