/*
 * Tests the repair information over HTTP: the guide, the specifications and the part locations.
 * The first test follows the page ids from reply to reply, and the second compares vehicles that
 * have different equipment.
 */
import { start } from '../start';
import { createTestClient } from '../testClient';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => void (backEnd = await start(0)));
afterAll(() => backEnd.stop());

const currentUser = '/ecomm/b2c/v1/currentUser';

test('the repair guide leads from a chapter to a page for this vehicle', async () => {
  backEnd.situation('member with a vehicle and a store');
  const { call } = createTestClient(backEnd.url);
  const open = async (pageId: string) =>
    (await call('GET', `${currentUser}/repairGuideChapterInfo/${pageId}`)).body;
  const { chapters } = (await call('GET', `${currentUser}/vehicleRepairGuide/90041177`)).body;

  // Each request uses a page id from the reply before it, so the test breaks if a page links to
  // one that can't be opened.
  const { sections } = await open(chapters[0].pageID);
  const { sectionTitles } = await open(sections[0].pageID);
  // Titles are keyed by the id of the section's page. This takes the second one.
  const [, title] = sectionTitles[sections[0].pageID];
  const { bodyContent } = await open(title.pageID);
  expect(bodyContent).toContain('2019 Honda Civic');
  expect(bodyContent).toContain('SAE 0W-20');
  // The id has the right form, but no vehicle `1` exists.
  expect((await call('GET', `${currentUser}/repairGuideChapterInfo/1-2-3`)).status).toBe(404);
});

test('specifications and part locations leave out what a vehicle doesn’t have, and all their pictures exist', async () => {
  const { call } = createTestClient(backEnd.url);
  const getReply = async (vehicle: string, path: string) =>
    (await call('GET', `${currentUser}/vehicles/${vehicle}/${path}`)).body;
  const categories = async (vehicle: string) =>
    (await getReply(vehicle, 'specifications/categories?categoryId=1')).specificationCategoryList.map(
      ({ specificationName }: { specificationName: string }) => specificationName,
    );
  // Catalogue ids, which work here without a vehicle in the garage.
  const [civic, tesla, motorcycle] = ['3301191', '2402201', '3310201'];
  expect(await categories(civic)).toEqual(['Engine Oil', 'Coolant']);
  expect(await categories(tesla)).toEqual(['Coolant']);
  expect((await getReply(motorcycle, 'specifications/categories')).specificationCategoryList).toEqual([]);

  // Asks for parts 0–9, 10–19, 20–29 and 23–32. With 23 parts in total, the third page has 3 and
  // the last is empty.
  const pages = await Promise.all(
    [0, 10, 20, 23].map((from) =>
      getReply(civic, `componentLocation/landing?startIndex=${from}&numItems=${from + 10}`),
    ),
  );
  expect(pages.map(({ partList }) => partList.length)).toEqual([10, 10, 3, 0]);

  const { componentList } = await getReply(civic, `componentLocation/details/${pages[1].partList[0].partId}`);
  const { specificationDetails } = await getReply(civic, 'specifications/11');
  const pictures = [componentList[0].partImageURL, specificationDetails[0].specificationImageURL];
  for (const address of pictures) {
    const picture = await fetch(address.replace('2.image', '8.image'));
    expect(picture.headers.get('content-type')).toBe('image/svg+xml');
  }
  // An unknown part gives a count of 0, not a 404.
  expect((await getReply(civic, 'componentLocation/details/none')).count).toBe(0);
});
