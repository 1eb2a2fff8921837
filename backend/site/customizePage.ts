import { Hono, type Context } from 'hono';
import { addLines } from '../cart/changeCart';
import { chosenStore, chosenVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { belongingsOf, withSession } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import { deliveryTypes } from '../world/deliveryTypes';

const page = (title: string, content: string) => `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>${title}</title>
  <body style="font: 16px/1.5 system-ui; margin: 24px">
    <h1 style="font-size: 22px">${title}</h1>
    ${content}
  </body>
</html>
`;

const choices = `<form method="post">
      <p><label>Color <select name="color"><option>Black</option><option>Gray</option><option>Tan</option></select></label></p>
      <p><label>Rows <select name="rows"><option>Front</option><option>Front and rear</option></select></label></p>
      <p><button style="font: inherit; padding: 10px 24px">Add to cart</button></p>
    </form>`;

/** To a browser, the address of a product is the app's. The app itself asks for the page of what is made to order. */
const findOrdered = (c: Context<RetailerEnv>) => {
  const product = findProduct(/(\d+)_0_0$/.exec(c.req.path)?.[1] ?? '');
  const isApp = c.req.header('user-agent')?.includes('Kestrova/');
  return isApp && product?.shelf.partType.isMadeToOrder ? product : undefined;
};

export const customizePage = new Hono<RetailerEnv>().on(
  ['GET', 'POST'],
  '/:page{.+/p/.+}',
  (c, next) => (findOrdered(c) ? withSession(c, next) : next()),
  async (c, next) => {
    const product = findOrdered(c);
    if (!product) return next();
    if (c.req.method === 'GET') return c.html(page(product.title, choices));
    const form = new URLSearchParams(await c.req.text());
    const obstacle = addLines(
      belongingsOf(c.var.session),
      c.var.state.world,
      [
        {
          sku: product.sku,
          quantity: 1,
          fulfillmentTypeId: deliveryTypes.home,
          catalogVehicleId: chosenVehicle(c)?.catalogVehicleId,
          choices: [...form.values()].join(', '),
        },
      ],
      chosenStore(c),
    );
    return c.html(page(product.title, `<p>${obstacle?.message ?? 'It is in your cart.'}</p>`));
  },
);
