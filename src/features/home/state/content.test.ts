/*
 * Checks the pure functions that turn editorial content into what Home shows: the segment filter,
 * the reading and ordering of blocks, and the parsing of promo lines. The inputs are plain
 * objects, so nothing has to be mocked or loaded.
 */
import { parseHeaderPromo } from './headerPromo';
import { type HomeBlock, keepOrder, readBlocks } from './homeBlocks';
import { deepSegmentationFilter } from './segmentation';

/**
 * Without arguments this gives an empty list of segments, which is a valid limit that every
 * customer meets.
 */
const forSegments = (...segment: string[]) => ({ segmentation: { segment } });

test.each([
  ['all customers', { text: 'a' }, { text: 'a' }],
  ['customers with both segments, in any order', forSegments('b', 'a'), forSegments('b', 'a')],
  ['customers who also have another segment', forSegments('a', 'c'), undefined],
  ['an empty list of segments', forSegments(), forSegments()],
  ['segments in an invalid format', { segmentation: { segment: 'c' } }, { segmentation: { segment: 'c' } }],
  ['another segment, in a field', { id: 1, ad: forSegments('c') }, { id: 1 }],
  ['another segment, in a list', [null, forSegments('c'), 2, [forSegments('c')]], [null, 2, []]],
])('content for %s is filtered for the customer', (_, content, expected) => {
  // The customer has the segments a and b. A limit to a and c therefore removes the content, while
  // the plain string 'c' isn't a list and so limits nothing.
  expect(deepSegmentationFilter(content, ['a', 'b'])).toEqual(expected);
});

// The segments are left out here, not empty: a required 'a' then fails, but an empty list of
// requirements still passes.
test('a customer without segments only gets content for all customers', () => {
  expect(deepSegmentationFilter([forSegments('a'), forSegments(), 'text'])).toEqual([forSegments(), 'text']);
});

// The first block sets both a banner and a store and yields only the banner, because that field is
// read first. The second has an empty banner list, so it falls through to its store.
test('each block of Home has one kind, and empty, disabled and unknown blocks are left out', () => {
  const banner = { link: '/lp/tires', image: { image_url: 'https://pictures.example/tires' } };
  const categories = { feature_content: [{ label: 'Tires' }] };
  expect(
    readBlocks([
      { banner_app: { banner_app: [banner] }, my_store: { enable: true } },
      { banner_app: { banner_app: [] }, my_store: { enable: true } },
      { my_garage: { enable: false } },
      { video_app: { enable: true } },
      null,
      { feature_content_app: { feature_content_app: [categories] } },
      'text',
      // These have an unknown format.
      { carousel_app: { carousel_app: [{ carousel_content: {} }] } },
      { feature_content_app: { feature_content_app: [{ feature_content: 'text' }] } },
    ]),
  ).toEqual([
    { kind: 'banner', content: banner },
    { kind: 'store' },
    { kind: 'categories', content: categories },
  ]);
  expect(readBlocks({})).toBeUndefined();
  // Without any block, the app uses its own layout. The slides and categories may all have been for other segments.
  expect(
    readBlocks([
      { my_garage: { enable: false } },
      { banner_app: { banner_app: [{ link: '/lp/tires' }] } },
      { carousel_app: { carousel_app: [{ carousel_content: [] }] } },
      { feature_content_app: { feature_content_app: [{ feature_content: [] }] } },
    ]),
  ).toBeUndefined();
});

// The customer's own blocks fill places 0, 1, 3 and 4 of the new list, in the order already shown:
// user, savings, store, vehicle. The carousel and feedback stay at 2 and 5, and categories
// disappears because the new list lacks it.
test('new blocks are inserted, and the customer’s own blocks keep their order', () => {
  const toBlocks = (kinds: string) => kinds.split(' ').map((kind) => ({ kind }) as HomeBlock);
  const shownBlocks = toBlocks('user savings store vehicle categories');
  expect(keepOrder(shownBlocks, toBlocks('user vehicle carousel store savings feedback'))).toEqual(
    toBlocks('user savings carousel store vehicle feedback'),
  );
});

// '#1234' has neither three nor six digits before a word boundary, so the search goes on to
// '#abc'. The unclosed '<br' counts as a tag up to the end of the text.
test.each([
  ['<p style="color: #F26100;">Free <b>delivery</b></p>', '#F26100', 'Free delivery'],
  ['<i class="#1234 #abc">Today', '#abc', 'Today'],
  ['Save & go <br', undefined, 'Save & go '],
  [undefined, undefined, undefined],
])('the color and the text of the promo line %s', (text_content, color, content) => {
  expect(parseHeaderPromo([{ text_content }])).toEqual([{ color, content }]);
});
