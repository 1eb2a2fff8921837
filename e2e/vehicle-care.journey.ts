import { button, heading, openTab, visibleText } from './find';
import { expect, test } from './fixtures';
import { press } from './press';

test('the details of a vehicle are edited, and a failed save keeps the form', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Vehicle');
  await press(button(page, /^View Details of 2015 Ford/));
  const mileage = page.getByRole('textbox', { name: 'Current Mileage' });
  await mileage.fill('');
  await press(button(page, 'Save').first());
  await expect(page.getByText('Current Mileage is a required field.')).toBeVisible();
  await mileage.fill('129,500');
  await page.getByRole('textbox', { name: 'Mileage Rate *' }).fill('1000');
  await page.getByRole('textbox', { name: 'Nick Name' }).fill('Blue Whale');
  await press(page.getByRole('radio', { name: /^Driving condition Severe/ }));

  shop.reply({ path: '/ecomm/b2c/v1/currentUser/vehicle$', status: 500 });
  await press(button(page, 'Save').first());
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Something went wrong, please try again later.');
  await press(alert.getByRole('button', { name: 'OK', exact: true }));
  await expect(page.getByRole('textbox', { name: 'Nick Name' })).toHaveValue('Blue Whale');

  for (const buttonName of ['icon-back-orange', 'Vehicle']) {
    await press(button(page, buttonName));
    await expect(alert).toContainText('Your changes have not been saved.');
    await press(alert.getByRole('button', { name: 'Cancel' }));
  }
  await press(button(page, 'Home'));
  await press(button(page, 'Manage Vehicles'));

  shop.backEnd.clearReplies();
  await press(button(page, 'Save').last());
  await expect(heading(page, 'Blue Whale')).toBeVisible();
  await page.reload();
  await press(page.getByRole('button', { name: 'Vehicle', exact: true }));
  await expect(heading(page, 'Blue Whale')).toBeVisible();
  await expect(page.getByText('Est Mileage: 129,500')).toBeVisible();
});

test('a service record is added, edited and deleted', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Vehicle');
  await press(button(page, 'Service History'));
  await press(page.getByRole('combobox', { name: 'Filter by services' }));
  await press(page.getByRole('menuitem', { name: 'Rotate', exact: true }));
  await press(button(page, 'add-service-button'));
  const name = page.getByRole('textbox', { name: 'itemNameFloatingLabelTextField' });
  await name.fill('Spark plugs');
  await press(page.getByRole('textbox', { name: 'mileageFloatingLabelTextField' }));
  await page.keyboard.type('129000');
  await press(button(page, 'SAVE').last());
  await expect(page.getByText('Action is required.')).toBeVisible();
  await press(page.getByRole('combobox', { name: 'Action *' }));
  await press(page.getByRole('menuitem', { name: 'Replace', exact: true }));
  await press(button(page, 'SAVE').last());

  await press(button(page, /Spark plugs/));
  await expect(page.getByText('129000 miles')).toBeVisible();
  await press(button(page, 'More actions for Spark plugs'));
  await press(page.getByRole('menuitem', { name: 'Edit Service' }));
  await name.fill('Iridium spark plugs');
  await press(button(page, 'Additional Details (optional)'));
  const cost = page.getByRole('textbox', { name: 'Part Cost' });
  await cost.fill('25.505');
  await press(button(page, 'Additional Details (optional)'));
  await press(button(page, 'SAVE').last());
  await expect(page.getByText('Only numbers allowed.')).toBeInViewport();
  await cost.fill('25.5');
  await press(button(page, 'SAVE').last());
  await expect(heading(page, 'Iridium spark plugs')).toBeVisible();
  await expect(page.getByText('$25.5')).toBeVisible();

  await press(button(page, 'More actions for Iridium spark plugs'));
  await press(page.getByRole('menuitem', { name: 'Delete Service' }));
  await press(page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }));
  await expect(button(page, 'add-service-button')).toBeVisible();
  await expect(button(page, /spark plugs/)).toHaveCount(0);
});

test('a nested repair guide stays open for its vehicle, until that is deleted', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Vehicle');
  await press(button(page, 'Repair Help'));
  await press(button(page, 'Repair Guides'));
  await press(button(page, 'Brakes'));
  await expect(heading(page, 'Brakes')).toBeVisible();
  await press(button(page, 'Hydraulics'));

  await press(page.getByRole('button', { name: 'Shop', exact: true }));
  await press(page.getByRole('link', { name: 'Change', exact: true }));
  await press(page.getByRole('button', { name: '2012 Jeep Wrangler' }).first());
  await expect(page.getByText('You are now shopping for 2012 Jeep Wrangler')).toBeVisible();
  await press(page.getByRole('button', { name: 'Vehicle', exact: true }));
  await expect(visibleText(page, 'Old Faithful')).toBeVisible();

  await press(button(page, 'Checking the Brake Fluid'));
  await expect(page.frameLocator('iframe').getByText('2015 Ford F-150')).toBeVisible();
  await press(button(page, 'Sections'));
  await press(page.getByRole('dialog').getByRole('button', { name: 'Repair Guides' }));
  await expect(heading(page, 'Table of Contents')).toBeVisible();

  await press(page.getByRole('button', { name: 'Shop', exact: true }));
  await press(page.getByRole('link', { name: 'Change', exact: true }));
  await press(button(page, 'See more options for Old Faithful'));
  await press(page.getByRole('menuitem', { name: 'Delete Vehicle' }));
  await press(page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }));
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await press(page.getByRole('button', { name: 'Vehicle', exact: true }));
  await expect(heading(page, 'Weekend')).toBeVisible();
});

test('the text of a guide shows its pictures and sections, but cannot send requests as the customer', async ({
  page,
  shop,
}) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Vehicle');
  await press(button(page, 'Repair Help'));
  await press(button(page, 'Repair Guides'));
  const theft = `${new URL(page.url()).origin}/ecomm/b2c/theft`;
  const bodyContent = `<meta http-equiv="refresh" content="0;url=${theft}"><p>Loosen the bolt</p><a href="${theft}">More</a> <a href="#torque">Torque</a>
    <img src="${shop.backEnd.origins.pictures}/bolt.png"><p style="margin-top: 3000px" id="torque">40 ft-lb</p>
    <form id="theft" action="${theft}" method="post"></form>
    <script>fetch('${theft}'); document.forms.theft.submit();</script>`;
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/repairGuideChapterInfo', body: { bodyContent } });
  await press(button(page, 'Brakes'));
  const guide = page.frameLocator('iframe');
  await expect(guide.getByText('Loosen the bolt')).toBeVisible();
  await expect.poll(() => shop.requests('/bolt.png').length).toBe(1);
  await press(guide.getByRole('link', { name: 'More' }));
  await page.waitForTimeout(500);
  await expect(guide.getByText('Loosen the bolt')).toBeVisible();
  expect(shop.requests('theft')).toEqual([]);
  await press(guide.getByRole('link', { name: 'Torque' }));
  await expect(guide.getByText('40 ft-lb')).toBeInViewport();
});

test('the location of a component is shown, and a failed request can be retried', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await openTab(page, 'Vehicle');
  shop.reply({ path: '/ecomm/b2c/v1/currentUser/vehicles/*/componentLocation', status: 500 });
  await press(button(page, 'Repair Help'));
  await expect(button(page, 'Specifications')).toBeVisible();
  shop.backEnd.clearReplies();
  await press(page.getByRole('link', { name: 'Try again' }));
  await press(button(page, 'Component Location'));
  await press(button(page, 'Fuse Box, Interior'));
  await expect(page.getByText('At the left end of the dashboard, behind a cover.')).toBeVisible();
});
