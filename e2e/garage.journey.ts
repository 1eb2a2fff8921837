import type { Page } from '@playwright/test';
import { setVisibility } from './visibility';
import { expect, test } from './fixtures';
import { alert, button, openTab, signIn, visibleText } from './find';
import { press, pressTwice } from './press';

const garageTitle = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('a new vehicle applies to the whole shop', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  shop.reply({ path: '/ecomm/b2c/*/ymme/updatePreferredVehicle', delayMs: 500 });
  await openTab(page, 'Vehicle');
  await expect(garageTitle(page, 'Old Faithful')).toBeVisible();

  await pressTwice(page.getByRole('button', { name: '2018 Toyota Camry' }).first());
  await expect(page.getByText('You are now shopping for 2018 Toyota Camry')).toBeVisible();
  await expect(garageTitle(page, 'Toyota Camry')).toBeVisible();
  expect(shop.requests('/updatePreferredVehicle')).toHaveLength(1);
  expect(shop.events('Tealium.trackEvent')).toContainEqual([
    'Change_vehicle',
    expect.objectContaining({ vehicleChangeType: 'Vehicle Details Click' }),
  ]);

  await press(page.getByRole('button', { name: 'Home', exact: true }));
  await expect(visibleText(page, '2018 Toyota')).toBeVisible();
  await page.reload();
  await expect(visibleText(page, '2018 Toyota')).toBeVisible();
  expect(shop.requests('/page/header').at(-1)?.headers.cookie).toContain('preferredVehicleId=90052302');
});

test('the vehicle can be changed or deselected in the shop', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Shop');
  const openSheet = page.getByRole('link', { name: 'Change', exact: true });
  const sheet = page.getByRole('heading', { name: 'Change Vehicle' });

  await press(openSheet);
  await press(page.getByRole('button', { name: '2012 Jeep Wrangler' }).first());
  await expect(page.getByText('You are now shopping for 2012 Jeep Wrangler')).toBeVisible();
  await expect(sheet).toBeHidden();
  await expect(visibleText(page, '2012 Jeep Wrangler 3.6L V6')).toBeVisible();

  await press(openSheet);
  await press(page.getByRole('button', { name: 'shop-without-vehicle' }));
  await expect(visibleText(page, 'What are you working on?')).toBeVisible();
  await page.reload();
  await expect(visibleText(page, 'No Vehicle Selected')).toBeVisible();
  expect(shop.requests('/page/header').at(-1)?.headers.cookie).not.toContain('preferredVehicleId=');
});

test('a double tap counts once, and presses nothing behind its target', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Vehicle');
  await press(page.getByRole('button', { name: 'Shop', exact: true }));
  await press(page.getByRole('link', { name: 'Change', exact: true }));
  await pressTwice(page.getByRole('button', { name: 'manage-vehicles' }));
  await expect(garageTitle(page, 'Old Faithful')).toBeVisible();

  await press(page.getByRole('button', { name: 'See more options for 2018 Toyota Camry' }));
  await pressTwice(page.getByRole('menuitem', { name: 'Delete Vehicle' }));
  const question = page.getByRole('alertdialog');
  await pressTwice(question.getByRole('button', { name: 'Cancel' }), 200);
  await expect(question).toBeHidden();
  await page.waitForTimeout(500);
  expect(shop.requests('/updatePreferredVehicle')).toEqual([]);
});

test('the customer first cancels and then confirms the deletion of their only vehicle', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await openTab(page, 'Vehicle');
  const remove = async (answer: string) => {
    await press(page.getByRole('button', { name: 'More actions for Honda Civic' }));
    await press(page.getByRole('menuitem', { name: 'Delete Vehicle' }));
    await press(page.getByRole('alertdialog').getByRole('button', { name: answer }));
  };
  await remove('Cancel');
  await expect(garageTitle(page, 'Honda Civic')).toBeVisible();
  await remove('Delete');
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' })).toBeVisible();
  expect(shop.events('Tealium.trackEvent')).toContainEqual([
    'removeVehicle',
    expect.objectContaining({ vehicleId: '90000001', userVehicleCount: '0' }),
  ]);
});

test('a garage that fails to load is not shown as empty, and a failed change shows an alert', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  shop.reply({ path: '/ecomm/b2c/*/currentUser/vehicles$', status: 500 });
  await openTab(page, 'Vehicle');
  await expect(page.getByRole('button', { name: 'Refresh' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'ADD VEHICLE' }).filter({ visible: true })).toHaveCount(0);

  shop.backEnd.clearReplies();
  await press(page.getByRole('button', { name: 'Refresh' }));
  await expect(garageTitle(page, 'Old Faithful')).toBeVisible();

  shop.reply({ path: '/ecomm/b2c/*/ymme', status: 500 });
  await press(page.getByRole('button', { name: '2018 Toyota Camry' }).first());
  await expect(page.getByRole('alertdialog')).toContainText('Something went wrong, please try again later.');
  await press(page.getByRole('button', { name: 'OK', exact: true }));
  await expect(garageTitle(page, 'Old Faithful')).toBeVisible();
});

test('a menu closes when its vehicle is deleted on another phone, and when the session expires', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Vehicle');
  const menu = page.getByRole('menu');
  const returnToApp = async () => {
    await setVisibility(page, 'hidden');
    await setVisibility(page, 'visible');
  };

  await press(button(page, /^See more options for 2018 Toyota Camry/));
  await expect(menu).toBeVisible();
  const { garage } = shop.backEnd.state.visitor.customer!.shoppingData;
  garage.splice(
    garage.findIndex(({ vehicleId }) => vehicleId === '90052302'),
    1,
  );
  await returnToApp();
  await expect(menu).toBeHidden();

  await press(button(page, 'See more options for Weekend'));
  await expect(menu).toBeVisible();
  shop.endSession();
  await returnToApp();
  await expect(alert(page)).toContainText('You have been signed out.');
  await press(button(page, 'OK'));
  await expect(button(page, 'ADD VEHICLE')).toBeVisible();
  await expect(menu).toBeHidden();

  await press(button(page, /^Sign in or Create Account/));
  await signIn(page, 'elena.ruiz@example.com');
  await expect(garageTitle(page, 'Old Faithful')).toBeVisible();
  await expect(menu).toBeHidden();
});

test('an expired session shows a single alert, even if a request fails because of it', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Vehicle');
  await expect(garageTitle(page, 'Old Faithful')).toBeVisible();
  shop.endSession();
  await press(page.getByRole('button', { name: '2018 Toyota Camry' }).first());
  await expect(alert(page)).toContainText('You have been signed out.');
  await page.waitForTimeout(1000);
  await press(button(page, 'OK'));
  await expect(button(page, 'ADD VEHICLE')).toBeVisible();
  await expect(alert(page)).toBeHidden();
});
