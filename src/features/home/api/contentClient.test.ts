import { startShop } from '@/core/http/testShop';
import { getContentByContentType } from './contentClient';

let shop: Awaited<ReturnType<typeof startShop>>;
beforeAll(async () => {
  shop = await startShop();
});
afterAll(() => shop.backEnd.stop());

test('what the editors have left empty is missing, and without an entry there is no content', async () => {
  const get = () => getContentByContentType({ contentTypeUid: 'header' });
  const path = '/v3/content_types';
  const promos = [null, { ad: null }, { ad: [null, { text_content: 'Today' }] }];
  shop.backEnd.reply({ path, body: { entries: [{ header_promo: promos, title: null }] }, times: 1 });
  expect(await get()).toEqual({ header_promo: [{}, { ad: [{ text_content: 'Today' }] }] });
  shop.backEnd.reply({ path, body: { entries: [] }, times: 1 });
  await expect(get()).rejects.toThrow('Content does not match schema');
});
