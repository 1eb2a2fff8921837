import { answerDialog, goBack, press, findText, waitUntilGone, startApp } from './phone';

test('a member changes a full cart, and sees what blocks the checkout', async () => {
  await startApp('member with a full cart');
  await press('Shop');
  await press('Cart, 7 items');
  await findText('$412.43');

  await press('Checkout');
  await answerDialog(/Some items in your cart need your attention/, 'OK');
  const refusal = 'Sorry, your preferred store does not have the quantity requested for this item';
  await findText(refusal);
  await press(/^Move Tarrow .* to Save for Later$/);
  await waitUntilGone(refusal);

  await press(/^Removes Ironvolt .* from cart$/);
  await press('Saved for later 14 items');
  await press(/^Moves Tarrow .* to Cart$/);
  await findText('This item is currently unavailable');
  // Back shows the cart's list again, and then closes the cart.
  expect([await goBack(), await goBack()]).toEqual([true, true]);
  await findText('Auto Parts');
});
