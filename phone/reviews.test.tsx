import { answerDialog, choose, enter, press, findText, startApp } from './phone';

test('a customer writes a review with a photo, and finds it among the others', async () => {
  const backEnd = await startApp();
  await press('Shop');
  for (const name of ['Tools', 'Hand Tools', 'Screwdriver Sets']) await press(`${name} category`);
  await press('Hollis & Pike Screwdriver Set, 12 Piece');
  await press('WRITE A REVIEW');
  await press('Press to rate 5 out of 5');
  await enter('Review Title required', 'Tips that bite');
  await enter('Review Description required', 'Dropped, rained on, still fine.');
  await press('Add Photos');
  await choose('Choose from Library');
  await press('Delete photo 1');
  await answerDialog(/delete this image/, 'No');
  await enter('First Name required', 'Mary');
  await enter('Email required', 'mary@example.com');
  await press('I agree to the Terms & Conditions');
  await press('SUBMIT REVIEW');
  await findText('Thank you for submitting a review.');
  await press('10 Reviews');
  await findText('Dropped, rained on, still fine.');
  expect(backEnd.state.world.reviews).toMatchObject([
    { rating: 5, nickname: 'Mary', photos: [expect.any(String)] },
  ]);
});
