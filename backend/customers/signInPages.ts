/*
 * Serves HTML pages for signing in and creating accounts, to requests whose user agent is the
 * app's; others are passed on to the next handler. A GET draws the form of the page. A POST runs
 * the page's find function, which returns either a customer, who is then signed in and sees the
 * success page, or a text, which is shown above the same form. The session has to be set up by the
 * first handler before signInAs runs.
 */
import { Hono, type Context } from 'hono';
import { html, raw } from 'hono/html';
import { ZodError } from 'zod';
import { isEmailTaken } from '../account/isEmailTaken';
import type { RetailerEnv } from '../server/context';
import { renderPage, type Html } from '../server/renderPage';
import { withSession } from '../server/sessions';
import { signInAs } from '../session/signInAs';
import type { Customer } from '../world/types';
import { newAccount, openAccount } from './accounts';
import { findByLogin, checkCredentials } from './credentials';

const field = (label: string, name: string, type = 'text') =>
  html`<p>
    <label>${label} <input name="${name}" type="${type}" required /></label>
  </p>`;

/**
 * An empty failure prints nothing. The form has no action, so it is posted to the address of its
 * page, including the query that findPage needs.
 */
const form = (button: string, failure: string, ...fields: Html[]) =>
  html`${failure && html`<p role="alert">${failure}</p>`}
    <form method="post">
      ${fields}
      <button>${button}</button>
    </form>`;

const signInForm = (failure = '') =>
  form('Sign in', failure, field('Email', 'login', 'email'), field('Password', 'password', 'password'));
/**
 * The names of the fields must be those that newAccount expects, as createCustomer passes them on
 * unchanged.
 */
const createForm = (failure = '') =>
  form(
    'Create account',
    failure,
    field('First name', 'firstName'),
    field('Last name', 'lastName'),
    field('ZIP code', 'postalCode'),
    field('Phone number', 'phoneNumber', 'tel'),
    field('Email', 'email', 'email'),
    field('New password', 'password', 'password'),
  );

type Fields = Record<string, string>;

/** The customer, or the reason why they can't sign in. */
const findCustomer = (c: Context<RetailerEnv>, fields: Fields): Customer | string => {
  const customer = findByLogin(c.var.state.world, fields.login ?? '');
  // The form has no field for a code, so what it sends is checked as a password, and wrong ones
  // count towards the lock.
  const problem = checkCredentials(customer, fields);
  // checkCredentials refuses a missing customer, so there is a problem whenever there is no
  // customer to return.
  return customer && !problem ? customer : problem!.message;
};
const createCustomer = (c: Context<RetailerEnv>, fields: Fields): Customer | string => {
  const { world } = c.var.state;
  try {
    // The form is flat, but the schema wants the ZIP code and phone number in addresses[0].items.
    // All fields are passed in both places, and zod drops those that don't belong there.
    const account = newAccount.parse({ ...fields, addresses: [{ items: fields }] });
    return isEmailTaken(world, account.email)
      ? 'This email address has an account already.'
      : openAccount(world, account);
  } catch (error) {
    // Shows the first problem alone, even if several fields are wrong. Other errors aren't about
    // the form and go on to the caller.
    if (error instanceof ZodError) return error.issues[0]!.message;
    throw error;
  }
};

/**
 * The html helper would escape the quotes in a script and break it, so raw inserts it unchanged.
 * Pass only fixed scripts, never text from a request.
 */
const run = (script: string) =>
  html`<p>One moment…</p>
    <script>
      ${raw(script)};
    </script>`;

/** The web site's pages for signing in. Each has its own way to tell the app that it has succeeded. */
const pages = {
  '/signIn': {
    title: 'Sign In',
    form: signInForm,
    find: findCustomer,
    // The app notices that another page opens.
    success: html`<a href="/checkRewardAccount">Go on</a>${run('document.links[0].click()')}`,
  },
  '/create': {
    title: 'Create an Account',
    form: createForm,
    find: createCustomer,
    // The web site's home page keeps replacing its own address, and the app must handle that.
    success: run("history.pushState({}, '', '/'); setInterval(() => history.replaceState({}, '', '/'), 100)"),
  },
  '/signin': {
    title: 'Sign In or Create Account',
    form: (failure = '') =>
      html`${signInForm(failure)}
        <p><a href="/signin?new=true">Create an account</a></p>`,
    find: findCustomer,
    success: run("ReactNativeWebView.postMessage('signInSuccess')"),
  },
  '/signin?new=true': {
    title: 'Create an Account',
    form: createForm,
    find: createCustomer,
    success: run("ReactNativeWebView.postMessage('createAccountSuccess')"),
  },
};

/**
 * Upper and lower case matter: /signIn and /signin are different pages. Any value of "new" that
 * isn't empty selects the second form of /signin.
 */
const findPage = (c: Context) =>
  pages[(c.req.path + (c.req.query('new') ? '?new=true' : '')) as keyof typeof pages];

/** In a browser, these addresses belong to the app itself. */
const isApp = (c: Context) => !!c.req.header('user-agent')?.includes('Kestrova/');
const paths = ['/signIn', '/signin', '/create'];

/** The retailer's pages for signing in, which the app can show in a web view. */
export const signInPages = new Hono<RetailerEnv>()
  .on(['GET', 'POST'], [...paths, '/checkRewardAccount'], (c, next) =>
    isApp(c) ? withSession(c, next) : next(),
  )
  .get('/checkRewardAccount', (c, next) =>
    isApp(c) ? c.html(renderPage('Your Rewards', html`<p>You are signed in.</p>`)) : next(),
  )
  .on(['GET', 'POST'], paths, async (c, next) => {
    if (!isApp(c)) return next();
    const { title, form: draw, find, success } = findPage(c);
    if (c.req.method === 'GET') return c.html(renderPage(title, draw()));
    const customer = find(c, (await c.req.parseBody()) as Fields);
    // A text is the reason for the failure, so the form is drawn again with it.
    if (typeof customer === 'string') return c.html(renderPage(title, draw(customer)));
    signInAs(c, customer);
    // Appending keeps other Set-Cookie headers of the reply, which would be replaced otherwise.
    if (c.req.path === '/create') c.header('Set-Cookie', 'redirect_url=/; path=/', { append: true });
    return c.html(renderPage('Welcome', success));
  });
