/*
 * Serves short text pages from a table. The path is the key, so adding a page takes one entry, as
 * long as its address is under one of the three patterns of the route. A page is rendered on each
 * request.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { RetailerEnv } from '../server/context';
import { renderPage, type Html } from '../server/renderPage';

/** A title and its paragraphs. */
type Page = [string, ...(string | Html)[]];

/**
 * Keys are without the /site prefix and must match exactly: one more slash at the end leads to the
 * 404. As /track is under none of the route's patterns, it is reached only as /site/track.
 */
const pages: Record<string, Page> = {
  '/lp/termsAndConditions': [
    'Terms and Conditions',
    'What you and we agree on when you shop, join the rewards program or let us use your data.',
  ],
  '/lp/faqs': [
    'Questions and Answers',
    'Returns: bring the part to any store, with the receipt from your order in the app.',
    'Core charges: we pay the deposit back when you bring the old part to a store.',
    'Pickup: bring your photo ID, the credit card you paid with and the confirmation email.',
  ],
  '/lp/winter-check': [
    'The Winter Check',
    '1. The battery: one that cranks slowly now won’t start the car in the first hard frost.',
    '2. The wipers: blades that leave stripes belong in the bin.',
    '3. The washer fluid: only one made for winter stays liquid.',
    '4. The coolant: we test in the store down to which temperature it protects.',
    '5. The lights: walk around the car once while all of them are on.',
  ],
  '/lp/faster': [
    'Rewards Come Faster',
    'Five purchases of $20 or more earn a $20 Reward. The credits that you have already count.',
  ],
  '/contactus/rewards': ['Kestrova Rewards Customer Service', 'Call us about your credits and Rewards.'],
  '/contactus': [
    'Contact Us',
    html`Call <a href="tel:18225378768">1-822-537-8768</a>, Monday to Saturday from 7:00 AM to 7:00 PM Central
      Time.`,
    'Or ask at your store: its phone number is in the app under Store.',
  ],
  '/track': ['Your Parcel', 'Here the carrier tells where it is.'],
};

/**
 * Plain strings are escaped by the html helper. Text with a link in it must be made with html
 * itself, as for /contactus, or its tags would show up on the page.
 */
const renderTextPage = ([title, ...texts]: Page) =>
  renderPage(title, html`${texts.map((text) => html`<p>${text}</p>`)}`);

/** The web site's pages that the app links to. Their texts are placeholders. */
export const publicPages = new Hono<RetailerEnv>().on('GET', ['/site/*', '/lp/*', '/contactus/*'], (c) => {
  // /site/lp/faqs and /lp/faqs both find the entry /lp/faqs.
  const page = pages[c.req.path.replace('/site', '')];
  return page
    ? c.html(renderTextPage(page))
    : c.html(renderTextPage(['Not Found', 'The web site has no such page.']), 404);
});
