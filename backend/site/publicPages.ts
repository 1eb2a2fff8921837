import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

const about: Record<string, [string, string]> = {
  '/lp/termsAndConditions': [
    'Terms and Conditions',
    'What you and we agree on when you shop, join the rewards program or let us use your data.',
  ],
  '/lp/faqs': ['Questions and Answers', 'Returns, core charges, pickup and delivery.'],
  '/contactus': ['Contact Us', 'Call us, write to us, or come by.'],
  '/track': ['Your Parcel', 'Here the carrier tells where it is.'],
};

const page = ([title, text]: [string, string]) => `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>${title}</title>
  <body style="font: 16px/1.5 system-ui; margin: 24px">
    <h1>${title}</h1>
    <p>${text}</p>
  </body>
</html>
`;

/** The pages of the public web site that the app opens: their places, not their texts. */
export const publicPages = new Hono<RetailerEnv>().get('/site/*', (c) => {
  const found = about[c.req.path.replace('/site', '')];
  return found ? c.html(page(found)) : c.html(page(['Not Found', 'The web site has no such page.']), 404);
});
