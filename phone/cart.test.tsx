import { answerDialog, goBack, press, see, seeNoMore, startApp } from './phone';

test('a member looks through a full cart, changes it, and is told what stands in the way of buying it', async () => {
  await startApp('member with a full cart');
  await press('Shop');
  await press('Cart, 7 items');
  await see('$412.43');

  await press('Checkout');
  await answerDialog(/Some items in your cart need your attention/, 'OK');
  const refusal = 'Sorry, your preferred store does not have the quantity requested for this item';
  await see(refusal);
  await press(/^Move Tarrow .* to Save for Later$/);
  await seeNoMore(refusal);

  await press(/^Removes Ironvolt .* from cart$/);
  await press('Saved for later 14 items');
  await press(/^Moves Tarrow .* to Cart$/);
  await see('This item is currently unavailable');
  // From the one list to the other, and out of the cart.
  expect([await goBack(), await goBack()]).toEqual([true, true]);
  await see('Auto Parts');
});
