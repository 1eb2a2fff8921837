import { guardCustomer } from '@/core/session/guardCustomer';

interface FailedAdd {
  /** The total that the add asked for. */
  quantity: number;
  customer: ReturnType<typeof guardCustomer>;
}

const failures = new Map<string, FailedAdd>();

/**
 * Adds that the customer has seen fail, by SKU number. An entry is removed when a later change of the part succeeds, or
 * when the customer sees the cart.
 */
export const failedAdds = {
  keep: (skuNumber: string, quantity: number) =>
    void failures.set(skuNumber, { quantity, customer: guardCustomer() }),
  get(skuNumber: string): number | undefined {
    const failure = failures.get(skuNumber);
    return failure?.customer.hasChanged() ? undefined : failure?.quantity;
  },
  forget: (skuNumber: string) => void failures.delete(skuNumber),
  forgetAll: () => failures.clear(),
};
