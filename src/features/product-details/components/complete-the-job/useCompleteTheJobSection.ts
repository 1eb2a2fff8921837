/*
 * Runs the state behind a list of parts that go with a job: which parts are selected, whether the
 * list is expanded, and what its one button says and does. The selection starts from the parts
 * missing in the cart and feeds both the subtotal and the mutation that adds them. The button goes
 * from expanding the list, to adding the selection, to opening the cart.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { roundToCents } from '@/core/formatters';
import { getErrorText } from '@/core/http/serviceErrors';
import { useAppSelector } from '@/core/store/hooks';
import { getCartLine } from '@/features/cart/state/cartSlice';
import { useOnReturn } from '@/navigation/useOnReturn';
import { showAlert } from '@/platform/alert';
import { announce } from '@/platform/screen-reader';
import type { CompleteTheJobItem } from '../../api/completeTheJob';
import { addJobToCart, type Job } from '../../state/addJobToCart';

/**
 * Rounding the sum removes floating-point residue: 0.1 + 0.2 gives 0.30000000000000004, shown as
 * 0.30. An empty selection gives 0.00.
 */
const getSubtotal = (items: readonly CompleteTheJobItem[]) =>
  roundToCents(items.reduce((sum, { price }) => sum + price, 0)).toFixed(2);

/**
 * Selects the parts that aren't in the cart. When the parts or the cart change, this selection replaces that of the
 * customer.
 */
function useSelection(items: readonly CompleteTheJobItem[]) {
  // One joined string compares equal while the same SKUs are in the cart. An array would be new on
  // each run of the selector and cause needless renders.
  const cartSkus = useAppSelector((state) =>
    items.flatMap(({ skuId }) => (getCartLine(state, skuId) ? skuId : [])).join(),
  );
  const shouldItemBeDisabled = (sku: string) => cartSkus.split(',').includes(sku);
  const missing = items.filter(({ skuId }) => !shouldItemBeDisabled(skuId)).map(({ skuId }) => skuId);

  const [selection, setSelection] = useState({ items, cartSkus, skus: missing });
  // Setting state during render makes React start again before it shows the old selection. The
  // items array must keep its identity between renders, or this condition stays true and the
  // renders loop.
  if (selection.items !== items || selection.cartSkus !== cartSkus)
    setSelection({ items, cartSkus, skus: missing });
  const selectedSkus = selection.skus;
  const onItemSelect = (sku: string) =>
    setSelection(({ skus, ...others }) => ({
      ...others,
      skus: skus.includes(sku) ? skus.filter((item) => item !== sku) : [...skus, sku],
    }));
  return { selectedSkus, onItemSelect, shouldItemBeDisabled, allItemsAreInCart: missing.length === 0 };
}

/** The selected parts of the job, and the action of the button below them. */
export function useCompleteTheJobSection(job: Job) {
  const items = job.completeTheJobItems;
  const navigation = useNavigation();
  const [expanded, setExpanded] = useState(false);
  const { selectedSkus, onItemSelect, shouldItemBeDisabled, allItemsAreInCart } = useSelection(items);
  const selected = items.filter(({ skuId }) => selectedSkus.includes(skuId));

  const openCart = () => navigation.navigate('PurchaseModal');
  const {
    mutate: add,
    reset,
    data: isAdded = false,
    isLoading: loading,
  } = useMutation(() => addJobToCart(job, selected), {
    // The cart opens only if the customer is still on this page when the request ends.
    onSuccess: (isDone) => isDone && navigation.isFocused() && openCart(),
    onError: (error) => showAlert('Error', getErrorText(error, SOMETHING_WENT_WRONG)),
  });

  // After a return to the page, the customer can add the remaining parts.
  useOnReturn(() => !loading && reset());
  useEffect(() => {
    announce(`Complete the job affinity items ${expanded ? 'expanded' : 'collapsed'}`);
  }, [expanded]);

  // An empty list of parts counts as done too, since nothing is missing from the cart.
  const isDone = isAdded || allItemsAreInCart;
  function onCTAPress() {
    if (isDone) openCart();
    else if (expanded) void add();
    else setExpanded(true);
  }
  const total = `$${getSubtotal(selected)}`;
  const count = selectedSkus.length;
  const countText = `${count} ${count === 1 ? 'ITEM' : 'ITEMS'}`;
  // For two parts of 10 and 5.5, this is "ADD 2 ITEMS TO CART: $15.50" when expanded, else
  // "SUBTOTAL: $15.50 (2 ITEMS)".
  const offer = expanded ? `ADD ${countText} TO CART: ${total}` : `SUBTOTAL: ${total} (${countText})`;

  return {
    expanded,
    setExpanded,
    selectedSkus,
    onItemSelect,
    shouldItemBeDisabled,
    isDone,
    loading,
    onCTAPress,
    buttonText: isDone ? 'VIEW CART' : offer,
  };
}
