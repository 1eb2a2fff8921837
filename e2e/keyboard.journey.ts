/*
 * Operates the app by keyboard alone, as far as possible, and checks where the focus goes when
 * screens, menus, sheets and alerts open or close. The tests move with enter, which focuses a
 * control through focus and then presses Enter, and they press Tab, Escape, arrows or letters
 * where the key itself is under test. A check of the focus often doubles as the wait for a screen,
 * so the next key must not come before it. Back end situations supply the vehicles, carts and
 * stores that the names of the controls refer to.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures';

/** Retries while something covers the target, because it can't get the focus then. */
async function focus(target: Locator) {
  // A covered target loses or refuses the focus without an error, so the check is part of the
  // retried block. Its short timeout of 100 ms lets the next attempt start soon.
  await expect(async () => {
    await target.focus();
    await expect(target).toBeFocused({ timeout: 100 });
  }).toPass();
  // People press a key to get there. Without one, the app could take the next Enter for a repetition of the last one.
  await target.page().keyboard.press('Shift');
}

/**
 * The key goes to the page and not to the target, so it reaches whatever has the focus at that
 * moment, as on a real keyboard.
 */
async function enter(target: Locator) {
  await focus(target);
  await target.page().keyboard.press('Enter');
}

test('the focus stays in the top screen, and returns to its old place when that closes', async ({ page }) => {
  const pressTab = async (times = 1) => {
    for (let press = 0; press < times; press++) await page.keyboard.press('Tab');
  };
  const addVehicle = page.getByRole('button', { name: 'Add Vehicle' });
  const typeVin = page.getByRole('button', { name: 'Input Your Vehicle Information Number' });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Vehicle', exact: true }));
  await enter(addVehicle);
  await expect(page).toHaveTitle('Add Vehicle | Kestrova');
  await expect(typeVin).toBeVisible();
  // The number of presses is part of the check: controls of the covered screen in the Tab order
  // could change it.
  await pressTab(3);
  await expect(typeVin).toBeFocused();

  await page.keyboard.press('Enter');
  // The window gets the title before the screen appears.
  await expect(page.getByRole('heading', { name: 'Enter VIN' })).toBeVisible();
  await expect(page).toHaveTitle('Enter VIN | Kestrova');
  // One press is enough, because the new screen starts at its first control and not where the old
  // one was left.
  await pressTab();
  await expect(page.getByRole('button', { name: 'Go back' })).toBeFocused();

  // The screens close in reverse order, and each gives the focus back to the button that opened
  // it: first typeVin, then addVehicle.
  await page.keyboard.press('Escape');
  await expect(typeVin).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(addVehicle).toBeFocused();
});

test('going back returns the focus to the menu, topic or header that opened the screen', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  // Names match by substring unless exact is set, so 'Vehicle' would also find 'Add Vehicle', and
  // 'Delete' would find 'Delete Vehicle'.
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  await page.goto('/');
  await enter(button('Vehicle'));
  await enter(button('See more options for Weekend'));
  await enter(page.getByRole('menuitem', { name: 'Delete Vehicle' }));
  await enter(button('Delete'));
  // The menu button of the deleted vehicle is gone, so the focus can't return to it and goes to
  // the menu of the remaining vehicle.
  const menu = button('See more options for 2018 Toyota Camry 2.5L 4 cyl');
  await expect(menu).toBeFocused();
  await enter(menu);
  await enter(page.getByRole('menuitem', { name: /Vehicle Details/ }));
  await expect(page).toHaveTitle('Vehicle Details | Kestrova');
  await enter(button('Cancel'));
  // Cancel asks for a confirmation first. When the alert and the screen have both closed, the
  // focus must skip them and land on the menu button below.
  await enter(page.getByRole('alertdialog').getByRole('button', { name: 'Go back' }));
  await expect(menu).toBeFocused();

  const topic = button('Brakes');
  const notice = button('repair-guide-safety-notice');
  await enter(button('Repair Help'));
  await enter(button('Repair Guides'));
  await enter(topic);
  await expect(page).toHaveTitle('Brakes | Kestrova');
  await page.keyboard.press('Escape');
  await expect(topic).toBeFocused();
  // The same screen holds a second way out, so the focus must return to the control used last and
  // not to the topic from before.
  await enter(notice);
  await expect(page).toHaveTitle('Safety Notice | Kestrova');
  await page.keyboard.press('Escape');
  await expect(notice).toBeFocused();
});

test('closing an alert returns the focus to the button that caused it', async ({ page, shop }) => {
  shop.situation('member with a full cart');
  // The name goes on after this part, so the pattern fixes only its start.
  const move = page.getByRole('button', { name: /^Moves Granite Stop Remanufactured/ });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Shop', exact: true }));
  await enter(page.getByRole('button', { name: 'Cart, 7 items' }));
  await enter(page.getByRole('tab', { name: 'Saved for later 13 items' }));
  await enter(move);
  await expect(page.getByText('This product can only be ordered by phone.')).toBeVisible();
  await enter(page.getByRole('button', { name: 'OK' }));
  // The part could not be moved, so its button is still in the list and can take the focus back.
  await expect(move).toBeFocused();
});

test('after a retry, the focus is on the screen, because the retry button is gone', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  // Only the first request fails, so Refresh gets the records.
  shop.reply({ path: '/ecomm/*arrant', status: 500, times: 1 });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Account', exact: true }));
  await enter(page.getByRole('button', { name: 'My Warranties' }));
  await enter(page.getByRole('alert').getByRole('button', { name: 'Refresh' }));
  await expect(page.getByText('9 Records')).toBeVisible();
  await expect(page.getByRole('group', { name: 'My Warranties' })).toBeFocused();
});

test('a menu opens at the selected item, and arrow keys and letters move the focus', async ({ page }) => {
  const stateField = page.getByRole('combobox', { name: 'state selector' });
  const state = (name: string) => page.getByRole('menuitem', { name, exact: true });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Vehicle', exact: true }));
  await enter(page.getByRole('button', { name: 'Add Vehicle' }));
  await enter(page.getByRole('button', { name: 'Search by State License Plate' }));
  await enter(stateField);
  // No state is selected yet, so the menu starts at its first item.
  await expect(state('AK')).toBeFocused();
  // From AK, the first ArrowUp wraps around to WY at the end, the second reaches WV, and Enter
  // selects it.
  for (const key of ['ArrowUp', 'ArrowUp', 'Enter']) await page.keyboard.press(key);
  await expect(stateField).toContainText('WV');

  // The menu is closed again. ArrowDown opens it from the field, this time at the selected WV.
  await stateField.press('ArrowDown');
  await expect(state('WV')).toBeFocused();
  await page.keyboard.press('ArrowDown');
  await expect(state('WY')).toBeFocused();
  // Letters typed in quick succession form one search. Taken one by one, the "e" would start a new
  // search and leave NE.
  await page.keyboard.type('ne');
  await expect(state('NE')).toBeFocused();
});

test('Tab moves from a search field to its results, even right after typing', async ({ page }) => {
  const search = page.getByRole('search', { name: 'Search Make' });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Vehicle', exact: true }));
  await enter(page.getByRole('button', { name: 'Add Vehicle' }));
  await enter(page.getByRole('button', { name: 'Search by Year, Make, Model and Engine' }));
  await enter(page.getByRole('menuitem', { name: '2019' }));
  await focus(search);
  await page.keyboard.type('hon');
  // No wait comes before this key on purpose: the list may still show all makes, and the focus
  // must end up on a result for "hon" anyway.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('menuitem', { name: 'Honda' }).first()).toBeFocused();
});

test('on a product page, arrow keys choose the delivery, and no press loses the focus', async ({
  page,
  shop,
}) => {
  const delivery = (name: string) => page.getByRole('radio', { name });
  shop.situation('member with a vehicle and a store');
  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Shop', exact: true }));
  await enter(page.getByRole('button', { name: 'Wiper Blades' }));
  await enter(page.getByRole('link', { name: 'Clearlane Beam Wiper Blade, 26 in.' }));
  // ArrowUp wraps around to the last option. The options between depend on the time of day.
  await delivery('In-Store Pickup').press('ArrowUp');
  await expect(delivery('Home Delivery')).toBeFocused();
  await expect(delivery('Home Delivery')).toBeChecked();

  // Focusing requires exactly one match, so hidden buttons with the same start of the name are
  // left out.
  await enter(page.getByRole('button', { name: /^Add to cart/ }).filter({ visible: true }));
  await enter(page.getByRole('button', { name: /^Add to cart Clearlane Winter/ }));
  // The pressed button turns into another one after the part is added, and the focus has to be on
  // its successor.
  await expect(page.getByRole('button', { name: /^View Clearlane Winter/ })).toBeFocused();
  await page.keyboard.press('Escape');
  await enter(page.getByRole('button', { name: 'Decrease Quantity In Cart' }));
  // The focus must not fall back to the page when the pressed control can no longer hold it.
  await expect(page.getByRole('button', { name: /^SUBTOTAL/ })).toBeFocused();
  // Each review takes one vote, so the focus moves to the next one.
  await enter(page.getByRole('button', { name: /^Yes/ }).first());
  // The index counts from zero, so this is the second such button.
  await expect(page.getByRole('button', { name: /^Yes/ }).nth(1)).toBeFocused();
});

test('a loading indicator over a list blocks the keyboard, too', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  // The delay keeps the indicator on the screen long enough to press a key under it.
  shop.reply({ path: '/ecomm/b2c/*/ymme/updatePreferredVehicle', delayMs: 1500 });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Shop', exact: true }));
  await enter(page.getByRole('link', { name: 'Change', exact: true }));
  await enter(page.getByRole('button', { name: '2018 Toyota Camry' }).first());
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeFocused();
  // Going backwards would reach the close button of the modal if the indicator covered the list
  // only for the mouse.
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('button', { name: 'Close modal' })).not.toBeFocused();
  // The blocked key must not have cancelled the change, which completes when the delayed answer
  // arrives.
  await expect(page.getByText('You are now shopping for 2018 Toyota Camry')).toBeVisible();
});

test('Space selects a store, and closing a full-screen page returns the focus', async ({ page }) => {
  const setStore = page.getByRole('button', { name: 'Set My Store' });
  const store = page.getByRole('radio', { name: '3020 N 90th St' });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Store', exact: true }));
  await enter(setStore);
  await page.getByRole('textbox', { name: 'Enter City, State or Zip Code' }).fill('68134');
  // Filling the field has also focused it, so Enter submits the search from there.
  await page.keyboard.press('Enter');
  // The stores appear only after the search, and focus waits and retries until this one can be
  // focused.
  await focus(store);
  await page.keyboard.press('Space');
  await expect(store).toBeChecked();
  await page.keyboard.press('Escape');
  await expect(setStore).toBeFocused();
});

test('Tab moves through a shelf part by part, and nothing covers the focused control', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  // This is evaluated on each use, so it follows the focus and matches nothing once the focus is
  // outside the list.
  const focused = page.getByTestId('shelf-list').locator(':focus');
  const addToCart = focused.and(page.getByRole('button', { name: /^Add to cart/ }));
  const focusedButtons = new Set<string | null>();

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Shop', exact: true }));
  await enter(page.getByRole('button', { name: 'Brake Pads' }));
  await page
    .getByRole('button', { name: /^Add to cart/ })
    .first()
    .focus();
  // A part can have several Tab stops, and the set ignores repeated labels, so the loop ends after
  // ten different parts and not after ten presses. It has no limit of its own: the check in it
  // fails when the focus leaves the list, and the test timeout ends it if the focus stays in one
  // place.
  while (focusedButtons.size < 10) {
    await expect(focused).toBeInViewport();
    // Counting doesn't wait, unlike an expectation. The line above has already made sure that
    // something in the list has the focus.
    if (await addToCart.count()) focusedButtons.add(await addToCart.getAttribute('aria-label'));
    await page.keyboard.press('Tab');
  }
  for (let stop = 0; stop < 30; stop++) {
    await page.keyboard.press('Shift+Tab');
    // A trial click makes all checks of a real one, including whether another element would
    // receive it, but doesn't press. A control under a header or bar therefore fails after five
    // seconds.
    await focused.click({ trial: true, timeout: 5000 });
  }
});

test('removing a part from the cart is announced, and the focus moves to the next part', async ({
  page,
  shop,
}) => {
  shop.situation('member with a full cart');
  // Announcements are in a closed shadow root, where Playwright finds nothing. This opens it.
  await page.addInitScript(`{
    const { attachShadow } = Element.prototype;
    Element.prototype.attachShadow = function () { return attachShadow.call(this, { mode: 'open' }); };
  }`);
  const remove = page.getByRole('button', { name: /^Removes Ironvolt Silver Battery/ });
  const next = page.getByRole('link', { name: 'Tarrow Ceramic Brake Pads, Rear' });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Shop', exact: true }));
  await enter(page.getByRole('button', { name: 'Cart, 7 items' }));
  await enter(remove);
  // An announcement is meant for screen readers and needs no visible place, so being attached is
  // enough.
  await expect(
    page.getByRole('status').getByText('Ironvolt Silver Battery, Group Size 65 removed from cart'),
  ).toBeAttached();
  await expect(next).toBeFocused();
  // Opening the part shows that the focus is on a working link and not on a leftover of the
  // removed row.
  await enter(next);
  await expect(page).toHaveTitle('Tarrow Ceramic Brake Pads, Rear | Kestrova');
});

test('a sheet starts at its first field, and Enter leaves the focus on an invalid field', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  const phoneNumber = page.getByRole('textbox', { name: 'Phone Number required' });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Account', exact: true }));
  await enter(page.getByRole('button', { name: 'View Profile' }));
  await enter(page.getByRole('button', { name: 'Edit Phone Number' }));
  // The sheet itself has the focus at first, so that one Tab leads to its first field.
  await expect(page.getByRole('dialog', { name: 'Phone Number' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(phoneNumber).toBeFocused();
  // End and Backspace remove the last digit, which leaves nine of ten, and Enter submits the
  // invalid number.
  for (const key of ['End', 'Backspace', 'Enter']) await page.keyboard.press(key);
  await expect(page.getByText('Phone Number must be ten digits')).toBeVisible();
  await expect(phoneNumber).toBeFocused();
});

test('Tab moves from a checked brand to the next one', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  const brand = (name: string) => page.getByRole('checkbox', { name });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Shop', exact: true }));
  await enter(page.getByRole('button', { name: 'Brake Pads' }));
  await enter(page.getByRole('button', { name: 'Brand' }));
  await focus(brand('Granite Stop'));
  await page.keyboard.press('Space');
  await expect(brand('Granite Stop')).toBeChecked();
  await expect(brand('Granite Stop')).toBeFocused();
  // If checking a brand rebuilt or reordered the list, this Tab could start elsewhere, and Space
  // would check a different brand.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(brand('Kestrova Select')).toBeChecked();
});

test('a filter keeps the focus while its list loads, and letters find its options', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  const filter = page.getByRole('combobox', { name: 'Filter by services' });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Vehicle', exact: true }));
  await enter(page.getByRole('button', { name: 'Service History' }));
  // The entry has to be seen before filtering. Otherwise its absence below could just mean that
  // the list had not loaded.
  await expect(page.getByRole('button', { name: /Tires$/ })).toBeVisible();
  await enter(filter);
  await expect(page.getByRole('menuitem', { name: 'All Services' })).toBeFocused();
  // One letter is enough to jump from the first item to the option that starts with it.
  await page.keyboard.press('i');
  await expect(page.getByRole('menuitem', { name: 'Inspect' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(filter).toContainText('Inspect');
  await expect(page.getByRole('button', { name: /Tires$/ })).toBeHidden();
  // The list has changed by now, so this also covers the time after loading, when a rebuilt filter
  // would have lost the focus.
  await expect(filter).toBeFocused();
});

test('Tab focuses a web page without controls, and Escape closes it', async ({ page }) => {
  const contact = page.getByRole('button', { name: 'Contact Us' });

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Account', exact: true }));
  await enter(contact);
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Contact Us' })).toBeVisible();
  await expect(page).toHaveTitle('Contact Us | Kestrova');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  // Nothing inside the page can take the focus, so the frame itself has it. Keys then go to the
  // framed document, and Escape has to reach the app from there.
  await expect(page.locator('iframe')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(contact).toBeFocused();
});

test('Tab moves from the address field to its suggestions', async ({ page, shop }) => {
  shop.situation('guest ready to check out');

  await page.goto('/');
  await enter(page.getByRole('button', { name: 'Shop', exact: true }));
  await enter(page.getByRole('button', { name: 'Cart, 3 items' }));
  await enter(page.getByRole('button', { name: 'Checkout', exact: true }));
  const street = page.getByRole('textbox', { name: 'Address 1' });
  const found = page.getByRole('button', { name: '1402 Farnam St' });
  // The suggestions may fail to appear after one attempt, so filling is repeated until they do,
  // with three seconds for each try.
  await expect(async () => {
    await street.fill('1402 Farnam');
    await expect(found).toBeVisible({ timeout: 3000 });
  }).toPass();
  await page.keyboard.press('Tab');
  await expect(found).toBeFocused();
  await page.keyboard.press('Enter');
  // Choosing a suggestion fills in the other fields as well, and the focus goes on to the one that
  // an address can't answer.
  await expect(page.getByRole('textbox', { name: 'City' })).toHaveValue('Omaha');
  await expect(page.getByRole('textbox', { name: 'Address 2' })).toBeFocused();
});

test('holding Enter does not press the control that gets the focus next', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  await page.goto('/');
  await enter(button('Vehicle'));
  await enter(button('See more options for 2018 Toyota Camry 2.5L 4 cyl'));
  await enter(page.getByRole('menuitem', { name: 'Delete Vehicle' }));
  // The helper enter would release the key at once, but here it has to stay down while the vehicle
  // is deleted.
  await focus(button('Delete'));
  await page.keyboard.down('Enter');
  // The deletion has to finish and move the focus before the key repeats, because the repetition
  // must hit the new control.
  await expect(button('Weekend, 2012 Jeep Wrangler 3.6L V6')).toBeFocused();
  await page.keyboard.down('Enter'); // a held key repeats
  await page.keyboard.up('Enter');
  // After the release, a new press must work again, so the app may ignore only the repetition.
  await enter(button('See more options for Weekend'));
  await expect(page.getByRole('menuitem', { name: 'Delete Vehicle' })).toBeVisible();
  // Pressing the focused vehicle would have sent this request. The check comes after the menu has
  // opened, which leaves time for a wrong request to arrive.
  expect(shop.requests('updatePreferredVehicle')).toEqual([]);
});
