/*
 * Serves an ad in two steps: first a small script, then the HTML that this script fetches and puts
 * into an element of the page. The script carries the address of this service, so it works in a
 * page from another origin as far as the browser allows the request. For the HTML, the store
 * reference is resolved to a store, which decides both the offers and the heading.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { productPictures } from '../catalogue/pictureAddresses';
import type { ServiceEnv } from '../server/context';
import type { Origins } from '../server/origins';
import { roboto } from '../server/roboto';
import { seededRandom } from '../world/seededRandom';
import { stockAt } from '../world/catalogue/stock';
import type { Product, Store } from '../world/types';

/**
 * Only the origin is filled in on the server. The store reference is joined with a plus sign
 * because it is known only in the browser, when the page calls renderIframe. Despite that name,
 * the HTML goes straight into the element, without a frame.
 */
const script = (origin: string) => `window.shoplocalPlatform = {
  renderIframe: async (element, { storeRef }) => {
    const reply = await fetch('${origin}/ad?storeRef=' + storeRef);
    element.innerHTML = await reply.text();
  },
};
`;

/**
 * The ad shares the document of the page around it, so its own rules all start with #ad; a bare
 * selector such as "a" would restyle the whole page. The text goes through raw in the template,
 * because html would otherwise escape characters such as quotes.
 */
const style = `${roboto}
  #ad { padding: 16px; color: #202124; font: 14px/20px Roboto, sans-serif; text-wrap: pretty }
  #ad a { color: inherit }
  #ad h1 { margin: 0 0 4px; font-size: 20px; line-height: 24px }
  #ad ul { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; margin: 16px 0; padding: 0; list-style: none }
  #ad li a { display: block; height: 100%; padding: 12px; border: 1px solid #e5e5e5; border-radius: 8px; text-decoration: none; box-sizing: border-box }
  #ad img { display: block; width: 100%; height: 96px; object-fit: contain }
  #ad strong { display: block; margin: 8px 0 4px; color: #d52b1e; font-size: 20px }
  #ad p a { display: block; padding: 12px 0; border-top: 1px solid #e5e5e5 }
`;

/** Parts on sale that fit any vehicle. Each store has its own selection from its stock. */
const offersOf = (products: readonly Product[], storeNumber = '') =>
  products
    .filter(({ salePrice, fits }) => salePrice !== undefined && !fits)
    .filter((product) => !storeNumber || stockAt(product, storeNumber) > 0)
    .map((product) => ({
      product,
      place: seededRandom(`${product.shelf.path} ${product.sku} ad of ${storeNumber}`),
    }))
    .toSorted((one, other) => one.place - other.place)
    .slice(0, 8)
    .map(({ product }) => product);

/** The ad has a link of each kind that the app handles. */
const ad = (offers: Product[], store: Store | undefined, origins: Origins) => html`
  <style>
    ${raw(style)}
  </style>
  <div id="ad">
    <h1>This month's deals</h1>
    ${store ? `At ${store.address1}, ${store.city}` : 'At all stores'}
    <ul>
      ${offers.map(
        (product) => html`
          <li>
            <a href="${origins.web}${product.path}">
              <img src="${productPictures(product, origins)[0]}" alt="" />
              <strong>$${product.salePrice!.toFixed(2)}</strong>
              ${product.title}
            </a>
          </li>
        `,
      )}
    </ul>
    <p>
      <a href="${origins.web}/searchresult?searchText=motor%20oil">Everything for your oil change</a>
      <a href="${origins.web}/auto-parts/brakes/brake-pads?intcmp=weekly-ad">Save on brake pads</a>
      ${store && html`<a href="tel:${store.phoneNumber}">Call the store</a>`}
      <a href="${origins.web}/site/lp/faqs">Questions and answers</a>
    </p>
  </div>
`;

/** The weekly ad: a script that renders it into a page. */
export const weeklyAdRoutes = new Hono<ServiceEnv>()
  .get('/slplatform.js', (c) =>
    c.body(script(c.var.origins.weeklyAd), 200, { 'Content-Type': 'text/javascript' }),
  )

  .get('/ad', (c) => {
    const { stores, products } = c.var.state.world;
    // A missing or unknown reference leaves the store undefined. The ad then says "At all stores"
    // and has no link for a call.
    const store = stores.find(({ storeNumber }) => storeNumber === c.req.query('storeRef'));
    // Without a store number, offersOf skips the stock check. With one, it removes parts that are
    // out of stock before it cuts the list to eight, so a sold-out part doesn't take up a place.
    // The number is also part of the seed for the order, which is how stores come to differ.
    return c.html(ad(offersOf(products, store?.storeNumber), store, c.var.origins));
  });
