import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { press, pressTwice } from './press';

const brakePads = '/auto-parts/brakes/brake-pads/p';
const lovedPads = `${brakePads}/tarrow-semi-metallic-brake-pads-rear/97810275_0_0`;
const newPads = `${brakePads}/kestrova-select-brake-pads-front/52590457_0_0`;

const visible = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
/** The ratings of the reviews on the screen, in their order. */
const stars = (page: Page) =>
  page
    .getByTestId('review-list')
    .getByRole('img', { name: /^\d out of 5 stars/ })
    .evaluateAll((all) => all.map(({ ariaLabel }) => Number.parseInt(ariaLabel!, 10)));

test('a customer filters and sorts the reviews, and marks one as helpful', async ({ page, shop }) => {
  const pages = () =>
    shop
      .requests('/data/reviews.json')
      .filter(({ query }) => query.Limit)
      .map(({ query: { filter, sort, Offset } }) => [[filter].flat()[1], sort, Offset]);
  await page.goto(lovedPads);
  await press(visible(page, 'rating-option-3'));
  await expect(visible(page, 'selected-review-filter-pill')).toContainText('3 Stars');
  await expect.poll(async () => new Set(await stars(page))).toEqual(new Set([3]));

  await press(visible(page, 'review-filter-icon-button'));
  await press(page.getByRole('checkbox', { name: '1 Star', exact: true }));
  await press(visible(page, 'filter-modal-done-button'));
  await press(page.getByRole('combobox', { name: 'Sort By' }));
  await press(page.getByRole('menuitem', { name: 'Lowest to Highest Rating' }));
  await expect.poll(async () => new Set(await stars(page))).toEqual(new Set([1]));
  const yes = visible(page, 'helpful-option-Yes').first();
  const count = Number.parseInt((await yes.textContent())!.replace(/\D/g, ''), 10);
  await press(yes);
  await expect(yes).toHaveText(/^Yes \(\d+\)$/);
  await expect(yes).not.toHaveText(`Yes (${count})`);
  await expect(yes).toBeDisabled();

  await visible(page, 'review-list').evaluate((list) => {
    list.scrollTop = list.scrollHeight;
  });
  await expect.poll(pages).toEqual([
    [undefined, undefined, '0'],
    ['Rating:eq:3', undefined, '0'],
    ['Rating:eq:3,1', undefined, '0'],
    ['Rating:eq:3,1', 'Rating:asc', '0'],
    ['Rating:eq:3,1', 'Rating:asc', '8'],
  ]);
});

test('reviews that fail to load can be retried, and the page does not say that there are none', async ({
  page,
  shop,
}) => {
  shop.reply({ path: '/data/products.json', status: 503 });
  await page.goto(lovedPads);
  await expect(visible(page, 'add-review-button')).toBeVisible();
  await expect(page.getByText('Be the first to write a review')).toBeHidden();
  shop.backEnd.clearReplies();
  await page.reload();
  await expect(visible(page, 'rating-option-5')).toBeVisible();
  shop.reply({ path: '/data/reviews.json', status: 503 });
  await press(visible(page, 'product-view-title-touchable'));
  const retry = page.getByRole('link', { name: 'Try again' });
  await expect(retry).toBeVisible();
  shop.backEnd.clearReplies();
  await press(retry);
  await expect.poll(() => stars(page)).toContain(5);
  await expect(retry).toBeHidden();
});

test('a customer writes the first review with a photo, and corrects what the service rejects', async ({
  page,
  shop,
}) => {
  // The review service doesn't know a part before its first review.
  shop.reply({ path: '/data/products.json', body: { Results: [] } });
  await page.goto(newPads);
  await expect(page.getByText('Be the first to write a review')).toBeVisible();
  await expect(visible(page, 'product-view-title-touchable')).toContainText('(0)');
  shop.backEnd.clearReplies();
  await press(page.getByTestId('add-review-button'));
  await press(page.getByRole('button', { name: 'Press to rate 4 out of 5' }));
  await page.getByLabel('Review Title').fill('Quiet');
  await page.getByLabel('Review Description').fill('No squeal');

  const fileChooser = page.waitForEvent('filechooser');
  await press(page.getByTestId('add-photo-button'));
  await press(page.getByRole('menuitem', { name: 'Choose from Library' }));
  const photo = { name: 'pads.png', mimeType: 'image/png', buffer: await page.screenshot() };
  await (await fileChooser).setFiles(photo);
  await expect(page.getByRole('button', { name: 'Delete photo 1' })).toBeVisible();

  await page.getByLabel('First Name').fill('Mary Ann');
  await page.getByLabel('Email').fill('mary@example.com');
  await page.getByLabel('What vehicle is it for?').fill('2019 Honda Civic');
  await pressTwice(page.getByRole('checkbox', { name: 'I agree to the Terms & Conditions' }), 250);
  const submit = page.getByRole('button', { name: 'SUBMIT REVIEW' });
  await press(submit);
  await expect(page.getByText('Please enter a valid name')).toBeInViewport();

  await page.getByLabel('First Name').fill('Mary');
  await press(submit);
  await expect(page.getByRole('alertdialog')).toContainText('a review needs at least 20 characters');
  await press(page.getByRole('button', { name: 'OK', exact: true }));
  await page.getByLabel('Review Description').fill('No squeal, not even in the rain.');
  // The review is saved, although the answer is lost. A second one would be rejected.
  shop.reply({ path: '/data/submitreview.json', method: 'POST', loseAnswer: true, times: 1 });
  await press(submit);
  await expect(page.getByText('Thank you for submitting a review.')).toBeVisible();
  await expect(page.getByLabel('Review Description')).not.toBeAttached();

  // The product page below shows the new review.
  await expect(page.getByText('No squeal, not even in the rain.')).toBeVisible();
  await expect(page.getByText('What vehicle is it for? 2019 Honda Civic')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Photo 1 of 1' })).toBeVisible();
});
