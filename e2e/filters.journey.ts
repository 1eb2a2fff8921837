import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { button, openTab } from './find';
import { press, pressTwice } from './press';
import type { Shop } from './shop';

const openBrakePads = async (page: Page, shop: Shop) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Shop');
  for (const name of ['Auto Parts', 'Brakes', 'Brake Pads']) await press(button(page, `${name} category`));
  await expect(page.getByText('14 Results')).toBeVisible();
};
/** The filters and the sort order of each request for the first page. */
const getListRequests = (shop: Shop) =>
  shop
    .requests('/product-shelves')
    .filter(({ query }) => query.pageNumber === '1')
    .map(({ query }) => [query.filters ?? '', query.sort ?? '']);

test('the customer filters and sorts a shelf, removes a filter and resets them all', async ({
  page,
  shop,
}) => {
  await openBrakePads(page, shop);

  await press(button(page, 'Brand'));
  // A press near the bottom of a brand doesn't select the next one.
  await expect
    .poll(() =>
      page.getByRole('checkbox').evaluateAll((rows) =>
        rows.map((row) => {
          const { left, bottom } = row.getBoundingClientRect();
          return row.contains(document.elementFromPoint(left + 20, bottom - 3));
        }),
      ),
    )
    .toEqual([true, true, true]);
  await press(page.getByRole('checkbox', { name: 'Tarrow (6)' }));
  await expect(page.getByText('6 Results').last()).toBeVisible();
  await press(button(page, 'APPLY'));
  await press(button(page, 'On Sale'));
  await expect(page.getByText('1 Results')).toBeVisible();

  await press(button(page, 'Filter, 2 selected'));
  await press(button(page, 'Remove On Sale'));
  await expect(page.getByText('6 Results').last()).toBeVisible();
  await press(page.getByRole('combobox', { name: 'Sort order' }).last());
  await press(page.getByRole('menuitem', { name: 'Price (low to high)' }));
  expect(getListRequests(shop)).toHaveLength(4);
  await press(button(page, 'APPLY'));
  await expect.poll(() => getListRequests(shop).at(-1)).toEqual(['Tarrow', 'price-asc']);

  await press(button(page, 'Filter, 2 selected'));
  await press(button(page, 'Reset'));
  await expect(page.getByText('14 Results').last()).toBeVisible();
  await press(button(page, 'close'));
  await expect(button(page, 'Filter')).toBeVisible();
  expect(getListRequests(shop)).toEqual([
    ['', ''],
    ['Tarrow', ''],
    ['Tarrow-On Sale', ''],
    ['Tarrow', ''],
    ['Tarrow', 'price-asc'],
    ['', ''],
  ]);
});

test('a sort order that is still loading stays selected when the filters open', async ({ page, shop }) => {
  await openBrakePads(page, shop);
  const order = page.getByRole('combobox', { name: 'Sort order' }).last();
  shop.reply({ path: '*/product-shelves', delayMs: 2000, times: 1 });
  await press(order);
  await press(page.getByRole('menuitem', { name: 'Price (low to high)' }));
  await press(button(page, 'Filter'));
  await expect(page.getByRole('heading', { name: 'Filter & Sort' })).toBeVisible();
  await expect(order).toContainText('Price (low to high)');
});

test('a filter that fails is not checked, and can be retried', async ({ page, shop }) => {
  await openBrakePads(page, shop);
  await press(button(page, 'Filter'));
  const tarrow = page.getByRole('checkbox', { name: /^Tarrow/ });

  shop.reply({ path: '*/product-shelves', status: 500 });
  await press(tarrow);
  const retry = page.getByRole('link', { name: 'Try again' }).last();
  await expect(retry).toBeVisible();
  await expect(tarrow).not.toBeChecked();
  await expect(page.getByText('14 Results').last()).toBeVisible();

  shop.backEnd.clearReplies();
  await press(retry);
  await expect(tarrow).toBeChecked();
  await expect(retry).toBeHidden();
});

test('a filter can be removed while prices are still loading', async ({ page, shop }) => {
  await openBrakePads(page, shop);
  shop.reply({ path: '*/sku/details', delayMs: 20_000 });
  // The quick filters move when one is selected.
  await pressTwice(button(page, 'On Sale'), 250);
  await expect(page.getByText('3 Results')).toBeVisible();
  await press(button(page, 'On Sale, selected'));
  await expect(page.getByText('14 Results')).toBeVisible({ timeout: 8000 });
});

test('the report of a shelf has its own filters, not those of the previous shelf', async ({ page, shop }) => {
  const getReportedLists = () =>
    shop
      .events('Tealium.trackView')
      .filter(([name]) => name === 'ShelfScreen')
      .map(([, view]) => {
        const { pageName, productFilterSelection } = view as Record<string, string>;
        return [pageName, productFilterSelection];
      });
  const pads = 'app:auto-parts:brakes:brake-pads:shelf_page';
  await openBrakePads(page, shop);
  await press(button(page, 'On Sale'));
  const onSale = [pads, 'One Click: Savings: On Sale'];
  await expect.poll(getReportedLists).toEqual([[pads, ''], onSale]);
  await press(button(page, 'Go back'));
  await press(button(page, 'Brake Rotors category'));
  const rotors = ['app:auto-parts:brakes:brake-rotors:shelf_page', ''];
  await expect.poll(getReportedLists).toEqual([[pads, ''], onSale, rotors]);
});
