/*
 * Shows a form for products made to order and puts the result in the cart. The same address serves
 * both steps: GET renders the form, and POST reads it and adds one line. Requests that don't come
 * from the app, or are for another product, fall through to the next routes.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import { addLines } from '../cart/changeCart';
import { nameOf } from '../garage/vehicleInfo';
import { chosenStore, chosenVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { renderPage } from '../server/renderPage';
import { shoppingDataOf, withSession } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import { deliveryTypes } from '../world/deliveryTypes';
import { findVehicle } from '../world/vehicles/vehicles';

/** The product is made for one vehicle and can't be returned, so the customer must name the vehicle. */
const vehicleField = (c: Context<RetailerEnv>) => {
  // Compared by identity below, so both lookups must return the same object for a vehicle to be
  // preselected.
  const chosen = chosenVehicle(c);
  const options = shoppingDataOf(c.var.session).garage.map(({ catalogVehicleId, subModel }) => {
    const vehicle = findVehicle(catalogVehicleId)!;
    return html`<option value="${catalogVehicleId}" ${vehicle === chosen && 'selected'}>
      ${nameOf(vehicle, subModel)}
    </option>`;
  });
  // An empty garage leaves nothing to select, so the customer types the vehicle, and the browser
  // insists on an entry.
  return options.length > 0
    ? html`<select name="vehicle">
        ${options}
      </select>`
    : html`<input name="vehicle" placeholder="Year, make and model" maxlength="60" required />`;
};

const choices = (c: Context<RetailerEnv>) =>
  html`<form method="post">
    <p><label>Vehicle ${vehicleField(c)}</label></p>
    <p>
      <label
        >Color
        <select name="color">
          <option>Black</option>
          <option>Gray</option>
          <option>Tan</option>
        </select></label
      >
    </p>
    <p>
      <label
        >Rows
        <select name="rows">
          <option>Front</option>
          <option>Front and rear</option>
        </select></label
      >
    </p>
    <p><button>Add to cart</button></p>
  </form>`;

/** At a product's address, a browser gets the app. The app's own web view gets the page to customize the product. */
const findCustomProduct = (c: Context<RetailerEnv>) => {
  // Takes the digits before _0_0 at the end of the path: /seat-covers/p/12345_0_0 gives 12345.
  const product = findProduct(/(\d+)_0_0$/.exec(c.req.path)?.[1] ?? '');
  const isApp = c.req.header('user-agent')?.includes('Kestrova/');
  return isApp && product?.shelf.partType.isMadeToOrder ? product : undefined;
};

/**
 * The first handler opens a session only for a product that can be customized. Other requests that
 * match the pattern go on without one, and the second handler passes them on as well.
 */
export const customizePage = new Hono<RetailerEnv>().on(
  ['GET', 'POST'],
  '/:page{.+/p/.+}',
  (c, next) => (findCustomProduct(c) ? withSession(c, next) : next()),
  async (c, next) => {
    const product = findCustomProduct(c);
    if (!product) return next();
    if (c.req.method === 'GET') return c.html(renderPage(product.title, choices(c)));
    const { vehicle = '', ...others } = Object.fromEntries(new URLSearchParams(await c.req.text()));
    const shoppingData = shoppingDataOf(c.var.session);
    // The cart has one line for each part, so it can't hold two with different choices.
    if (shoppingData.cart.some(({ sku }) => sku === product.sku))
      return c.html(
        renderPage(product.title, html`<p>One is in your cart already. Please order it first.</p>`),
      );
    // A vehicle from the garage is known by its id, so choices holds only the rest, such as
    // "Black, Front and rear". Typed text matches no vehicle and goes in front: "2015 Honda Civic,
    // Black, Front".
    const addition = {
      sku: product.sku,
      quantity: 1,
      fulfillmentTypeId: deliveryTypes.home,
      catalogVehicleId: vehicle,
      choices: Object.values(findVehicle(vehicle) ? others : { vehicle, ...others }).join(', '),
    };
    // A problem is returned, not thrown, and its message takes the place of the confirmation on
    // the page.
    const problem = addLines(shoppingData, c.var.state.world, [addition], chosenStore(c));
    return c.html(renderPage(product.title, html`<p>${problem?.message ?? 'It is in your cart.'}</p>`));
  },
);
