/*
 * Starts a back end and checks that the links and pictures in the editors' content can be found
 * there.
 */
import { start } from '../start';
import { createEntries } from './entries';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
});
afterAll(() => backEnd.stop());

test('all links and pictures in the editors’ content exist', async () => {
  // As text, addresses are found at any depth. The pattern stops at a question mark, so queries
  // are cut off.
  const text = JSON.stringify(createEntries(backEnd.origins));
  const all = [
    ...new Set([...text.matchAll(/"(?:link|image_url)":"([^"?]+)/g)].map(([, address]) => address!)),
  ];
  const ours = all.filter((address) => !address.startsWith('https://video.example/'));
  // Fails if the pattern stops matching, since an empty list would pass the last check.
  expect(ours.length).toBeGreaterThan(15);

  const pageTypes = `${backEnd.url}/external/product-discovery/browse-search/v1/page-types?canonicalPath=`;
  const exists = async (address: string) => {
    if (!address.startsWith('/')) return (await fetch(address)).ok;
    const reply = (await (await fetch(pageTypes + address)).json()) as { pageTypeResult?: unknown };
    return !!reply.pageTypeResult;
  };
  const found = await Promise.all(ours.map(exists));
  expect(ours.filter((_, index) => !found[index])).toEqual([]);
});
