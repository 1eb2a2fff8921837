import { watchSession } from '@/core/session/watchSession';

interface FailedAdd {
  /** How many of the part there were to be. */
  quantity: number;
  session: ReturnType<typeof watchSession>;
}

const failures = new Map<string, FailedAdd>();

/**
 * By SKU number: adds that have failed, as far as the customer knows. They end with the next change of the part that works,
 * or when the customer sees the cart.
 */
export const failedAdds = {
  keep: (skuNumber: string, quantity: number) =>
    void failures.set(skuNumber, { quantity, session: watchSession() }),
  get(skuNumber: string): number | undefined {
    const failure = failures.get(skuNumber);
    return failure?.session.isOver() ? undefined : failure?.quantity;
  },
  forget: (skuNumber: string) => void failures.delete(skuNumber),
  forgetAll: () => failures.clear(),
};
