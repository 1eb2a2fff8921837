import { parseHeaderPromo } from './headerPromo';
import { type HomeBlock, keepPlaces, readBlocks } from './homeBlocks';
import { deepSegmentationFilter } from './segmentation';

const forThose = (...segment: string[]) => ({ segmentation: { segment } });

test.each([
  ['everybody', { text: 'a' }, { text: 'a' }],
  ['those with all segments, in any order', forThose('b', 'a'), forThose('b', 'a')],
  ['others too', forThose('a', 'c'), undefined],
  ['nobody in particular', forThose(), forThose()],
  ['segments that nobody can read', { segmentation: { segment: 'c' } }, { segmentation: { segment: 'c' } }],
  ['others, in a field', { id: 1, ad: forThose('c') }, { id: 1 }],
  ['others, in a list', [null, forThose('c'), 2, [forThose('c')]], [null, 2, []]],
])('of content for %s, the customer gets their part', (_, content, expected) => {
  expect(deepSegmentationFilter(content, ['a', 'b'])).toEqual(expected);
});

test('without segments, only content for everybody is left', () => {
  expect(deepSegmentationFilter([forThose('a'), forThose(), 'text'])).toEqual([forThose(), 'text']);
});

test('each block of Home is one thing, and what is empty, off or unknown is nothing', () => {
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
      // Of a form to come.
      { carousel_app: { carousel_app: [{ carousel_content: {} }] } },
      { feature_content_app: { feature_content_app: [{ feature_content: 'text' }] } },
    ]),
  ).toEqual([
    { kind: 'banner', content: banner },
    { kind: 'store' },
    { kind: 'categories', content: categories },
  ]);
  expect(readBlocks({})).toBeUndefined();
  // Without any, the app lays Home out itself: the slides and categories may all have been for others.
  expect(
    readBlocks([
      { my_garage: { enable: false } },
      { banner_app: { banner_app: [{ link: '/lp/tires' }] } },
      { carousel_app: { carousel_app: [{ carousel_content: [] }] } },
      { feature_content_app: { feature_content_app: [{ feature_content: [] }] } },
    ]),
  ).toBeUndefined();
});

test('new blocks come between the customer’s own, which stay in their order', () => {
  const toBlocks = (kinds: string) => kinds.split(' ').map((kind) => ({ kind }) as HomeBlock);
  const shown = toBlocks('user savings store vehicle categories');
  expect(keepPlaces(shown, toBlocks('user vehicle carousel store savings feedback'))).toEqual(
    toBlocks('user savings carousel store vehicle feedback'),
  );
});

test.each([
  ['<p style="color: #F26100;">Free <b>delivery</b></p>', '#F26100', 'Free delivery'],
  ['<i class="#1234 #abc">Today', '#abc', 'Today'],
  ['Save & go <br', undefined, 'Save & go '],
  [undefined, undefined, undefined],
])('a line of the promo strip, %s, has its colour and its text', (text_content, color, content) => {
  expect(parseHeaderPromo([{ text_content }])).toEqual([{ color, content }]);
});
