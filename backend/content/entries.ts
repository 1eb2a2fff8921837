/*
 * Builds the editors' content for the header, the home page and the cart page, with addresses made
 * from the given origins. Small helpers make the repeated shapes, and the larger blocks are
 * prepared first and then placed in the returned lists. A block on a page is an object whose key
 * names its type, sometimes with a segment condition beside it.
 */
import { diagramPicture } from '../catalogue/pictureAddresses';
import type { Origins } from '../server/origins';
import type { PictureName } from '../world/pictures/pictures';

/** Only for customers in all of these segments. */
const forSegments = (...segment: string[]) => ({ segmentation: { segment } });

/**
 * The editors' content. Some of it is unfinished, switched off or of an unknown type on purpose, because the app must
 * handle that.
 */
export function createEntries(origins: Origins): Record<string, object[]> {
  // The names used here are also keys of the offers in `pictures.ts`, so a new or changed name
  // must be added there too. Without `alt_text`, the field disappears when the entry becomes JSON.
  const picture = (name: string, alt_text?: string) => ({
    image: { image_url: `${origins.content}/pictures/${name}.svg`, alt_text },
  });
  // The link must come without a query of its own, because `?intcmp=home` is appended:
  // `/auto-parts/brakes/brake-pads` becomes `/auto-parts/brakes/brake-pads?intcmp=home`.
  const shelf = (label: string, link: string, product: PictureName) => ({
    label,
    link: `${link}?intcmp=home`,
    image: { image_url: diagramPicture(product, origins) },
  });
  // One object for two places, the home page and the cart page, so a change here shows in both.
  // Its link is a full web address, unlike the paths of the slides.
  const winterCheck = {
    ...picture('winter-check', 'The winter check: five things to look at before it freezes'),
    link: `${origins.web}/site/lp/winter-check`,
    asset_size: 'XSmall',
  };

  // Used twice on the home page with different segments: above the garage for guests and below it
  // for members. Each use is spread into a new object, so the condition of one doesn't reach the
  // other.
  const store = { my_store: { enable: true } };
  const garage = { my_garage: { enable: true } };
  // The first slide is only for the `rewards` segment, so other customers have one slide fewer.
  const carousel = {
    carousel_content: [
      {
        ...picture('member-oil', 'For members: oil change time'),
        link: '/chemicals-oil-wash/oils-fluids/motor-oil',
        ...forSegments('rewards'),
      },
      {
        ...picture('cold-mornings', 'Batteries for cold mornings'),
        link: '/auto-parts/batteries-starting-charging/batteries',
      },
      { link: '/auto-parts/filters/oil-filters' }, // its picture is missing
      {
        ...picture('clear-view', 'See more of the road with new wipers'),
        link: '/auto-parts/wipers-lighting/wiper-blades',
      },
      {
        ...picture('stop-sooner', 'Brake pads and rotors that belong together'),
        link: '/auto-parts/brakes/brake-pads',
      },
    ],
  };
  // The content test asks for the page type of each of these paths, so a path that the catalogue
  // doesn't know makes it fail.
  const categories = {
    feature_content: [
      shelf('Batteries', '/auto-parts/batteries-starting-charging/batteries', 'battery'),
      shelf('Wiper Blades', '/auto-parts/wipers-lighting/wiper-blades', 'wiperBlade'),
      shelf('Motor Oil', '/chemicals-oil-wash/oils-fluids/motor-oil', 'oilJug'),
      shelf('Brake Pads', '/auto-parts/brakes/brake-pads', 'brakePads'),
      shelf('Brake Rotors', '/auto-parts/brakes/brake-rotors', 'brakeRotor'),
      shelf('Headlight Bulbs', '/auto-parts/wipers-lighting/headlight-bulbs', 'headlightBulb'),
      shelf('Oil Filters', '/auto-parts/filters/oil-filters', 'oilFilter'),
      shelf('Alternators', '/auto-parts/batteries-starting-charging/alternators', 'alternator'),
      shelf('Starters', '/auto-parts/batteries-starting-charging/starters', 'starter'),
    ],
  };

  // The first promo needs both of its segments, and the second has no condition. On the home page,
  // the empty banner, the switched-off feedback button and the unusual blocks are cases for the
  // app to handle, so they shouldn't be tidied away. The content test skips addresses on the video
  // host.
  return {
    header: [
      {
        header_promo: [
          {
            ad: [
              { text_content: '<p style="color: #971E15">Members earn a credit on orders from $20</p>' },
              { text_content: '<p>Free Next Day delivery over $35</p>' },
            ],
            ...forSegments('member', 'rewards'),
          },
          {
            ad: [
              { text_content: '<p style="color: #971E15">Free Next Day delivery over $35</p>' },
              { text_content: '<p>Or pick it up today at your store</p>' },
            ],
          },
        ],
      },
    ],
    homepage_app: [
      {
        homepage_body: [
          { rewards_signin: { enable: true } },
          { store_savings: { enable: true } },
          { ...store, ...forSegments('guest') },
          garage,
          { ...store, ...forSegments('member') },
          { carousel_app: { carousel_app: [carousel] } },
          { feature_content_app: { feature_content_app: [categories] } },
          { banner_app: { banner_app: [] } },
          { video_app: { video_app: [{ link: 'https://video.example/winter' }] } },
          { banner_app: { banner_app: [winterCheck] } },
          { feedback_button: { enable: false } },
          { product_recommendation: { enable: true } },
          { feedback_button: { enable: true } },
        ],
      },
    ],
    cart_page_app: [{ modular_blocks: [{ banner_app: { banner_app: [winterCheck] } }] }],
  };
}
