/*
 * Lets a customer without a password choose one through a link in an e-mail. The key in the link
 * is all that identifies the customer, so the page needs no session. It is stored on the customer
 * when the link is sent and deleted once a password is saved.
 */
import { randomBytes } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { RetailerEnv } from '../server/context';
import { renderPage } from '../server/renderPage';
import type { State } from '../server/state';
import type { Customer } from '../world/types';
import { newPassword } from './credentials';

const path = '/site/complete-account';

/** Sends a link to choose a password, for an account that was opened in a store. */
export function sendSetupLink({ messages }: State, customer: Customer, site: string) {
  // A link that is still open stays the valid one, and repeated requests send nothing.
  if (customer.setupKey) return;
  customer.setupKey = randomBytes(16).toString('hex');
  const link = `${site}${path}?key=${customer.setupKey}`;
  messages.push({ to: customer.email, text: `Choose a password for your Kestrova account: ${link}` });
}

/**
 * The form has no action, so the browser posts it to the same address, including the key. If
 * hasForm is false, the template prints nothing in its place.
 */
const page = (text: string, hasForm = true) =>
  renderPage(
    'Complete Your Account',
    html`<p>${text}</p>
      ${
        hasForm &&
        html`<form method="post">
          <label>New password <input name="password" type="password" autocomplete="new-password" /></label>
          <button>Save</button>
        </form>`
      }`,
  );

/** The link is in an e-mail, so this page opens in any browser. */
export const setupPage = new Hono<RetailerEnv>().on(['GET', 'POST'], path, async (c) => {
  const key = c.req.query('key');
  // Customers without an open link have no setupKey, so a request without a key would match the
  // first of them if the key weren't tested.
  const customer = c.var.state.world.customers.find(({ setupKey }) => !!key && setupKey === key);
  if (!customer) return c.html(page('This link is no longer good.', false), 404);
  if (c.req.method === 'GET') return c.html(page(`Choose a password for ${customer.email}.`));
  const { data, error } = newPassword.safeParse((await c.req.parseBody()).password);
  // The key is kept, so the customer can try again on the same page.
  if (error) return c.html(page(error.issues[0]!.message));
  customer.password = data;
  delete customer.setupKey;
  return c.html(page('Your account is ready. Return to the app to sign in.', false));
});
