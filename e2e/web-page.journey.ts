import { expect, test } from './fixtures';
import { press } from './press';

test('links of our pages open inside the app, and a page of another site cannot control it', async ({
  page,
  shop,
}) => {
  const { web, reviews } = shop.backEnd.origins;
  const html = { 'Content-Type': 'text/html' };
  const order = JSON.stringify({ kind: 'go', url: web, to: `${web}/guide/3`, type: 'click' });
  shop.reply({ path: '/guide/1', headers: html, body: '<a href="/guide/2">Next</a>' });
  shop.reply({
    path: '/guide/2',
    headers: html,
    body: `<a onclick="location = '${reviews}/foreign'">Away</a>`,
  });
  shop.reply({ path: '/guide/3', headers: html, body: 'Obeyed' });
  shop.reply({
    path: '/foreign',
    headers: html,
    body: `<script>
      parent.postMessage(${order}, '*');
      setTimeout(() => document.write('Ignored'), 500);
    </script>`,
  });

  await page.goto(`/webview?source=${web}/guide/1`);
  const frame = page.frameLocator('iframe');
  await press(frame.getByRole('link', { name: 'Next' }));
  await press(frame.getByText('Away'));
  await expect(frame.getByText('Ignored')).toBeVisible();
  expect(shop.requests('/guide').map(({ path }) => path)).toEqual(['/guide/1', '/guide/2']);
});
