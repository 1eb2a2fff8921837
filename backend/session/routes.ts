/*
 * Starts, renews and ends sessions, and serves the page header. A customer gets in either with
 * credentials, which go through signInAs so that the guest's cart and vehicles are merged, or
 * through the cookie that rememberedCustomer reads, which leads straight to signIn without a
 * merge.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { checkCaptcha } from '../captcha/tokens';
import { findByLogin, checkCredentials } from '../customers/credentials';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { rememberedCustomer, signIn, signOut } from '../server/sessions';
import { pageHeader } from './pageHeader';
import { signInAs } from './signInAs';

/**
 * The flag arrives as text, so it is compared with 'true' and not used as a boolean.
 */
const credentials = z.object({
  login: z.string(),
  password: z.string().optional(),
  otp: z.string().optional(),
  autoLogin: z.literal(['true', 'false']).optional(),
  googleRecaptchaToken: z.string().optional(),
});

/** To renew a session in the background, the app sends the same word of four letters as login and password. */
const isSilentRenewal = ({ login, password, autoLogin }: z.infer<typeof credentials>) =>
  autoLogin === 'true' && login === password && /^[a-z]{4}$/.test(login);

export const sessionRoutes = new Hono<RetailerEnv>()
  .get('/ecomm/b2c/v1/utility/startSession', (c) => {
    // The session's own customer comes first. The cookie counts only when the session has none,
    // and a guest gets the same reply.
    const customer = c.var.session.customer ?? rememberedCustomer(c);
    if (customer) signIn(c, customer, false);
    return c.json({ sessionStarted: true });
  })

  .post('/ecomm/b2c/v1/currentUser/v2/loginUser', async (c) => {
    const body = credentials.parse(await c.req.json());
    const { state } = c.var;

    // Must come before the captcha and the credentials: a renewal such as 'auto' and 'auto' has no
    // token and no real password, so only the cookie decides.
    if (isSilentRenewal(body)) {
      const customer = rememberedCustomer(c);
      if (!customer)
        return refuse(c, 401, { code: '1402', key: 'notRemembered', message: 'Please sign in again.' });
      signIn(c, customer, false);
      return c.json({ loggedIn: true });
    }

    const refusal = checkCaptcha(c, body.googleRecaptchaToken, 'RECAPTCHA_ENFORCED_FOR_LOGIN');
    if (refusal) return refusal;

    const customer = findByLogin(state.world, body.login);
    const problem = checkCredentials(customer, body);
    // checkCredentials must report a problem for an unknown login too, because the refusal reads
    // its status.
    if (!customer || problem) return refuse(c, problem!.status, problem!);
    signInAs(c, customer, body.autoLogin === 'true');
    // Set at each sign-in with credentials, so one without a code takes the permission away again.
    c.var.session.maySetPassword = body.otp !== undefined;
    return c.json({ loggedIn: true });
  })

  .post('/ecomm/b2c/v1/currentUser/logout', (c) => {
    signOut(c);
    return c.json({ loggedOut: true });
  })

  .get('/ecomm/b2c/:version{v2|v3}/page/header', (c) => c.json(pageHeader(c)));
