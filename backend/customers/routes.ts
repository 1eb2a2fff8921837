/*
 * Answers which accounts belong to a login, sends sign-in codes, changes passwords and opens
 * accounts. The handlers parse the body first, and those open to guests then check the captcha
 * before they look anything up or send a message. The session carries proof from one request to
 * another: maySetPassword allows one new password, and verifiedRewardsId allows linking that
 * rewards account.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { isEmailTaken } from '../account/isEmailTaken';
import { checkCaptcha } from '../captcha/tokens';
import { findMembership, isLinked } from '../memberships/memberships';
import type { RetailerEnv } from '../server/context';
import { requireCustomer } from '../server/requireCustomer';
import { refuse } from '../server/refuse';
import { signOutElsewhere } from '../server/sessions';
import { newAccount, openAccount } from './accounts';
import { findByLogin, newPassword } from './credentials';
import { sendPasscode } from './passcodes';
import { sendSetupLink } from './setupPage';

const question = z.object({ login: z.string().min(1), googleRecaptchaToken: z.string().optional() });
/**
 * The token's key is spelled googlRecaptchaToken here, unlike in the question above. Zod drops
 * unknown keys, so a token under the other spelling would count as missing.
 */
const codeRequest = z.object({
  loginId: z.string().min(1),
  googlRecaptchaToken: z.string().optional(),
  destination: z.literal('SMS').optional(),
});

/** Shows only the last digits, as anybody can ask with nothing but an e-mail address. */
const hidePhone = (phone: string) => `(***) ***-${phone.slice(-4)}`;

/** Which accounts somebody has, sign-in codes, and new accounts. */
export const customerRoutes = new Hono<RetailerEnv>()
  .post('/ecomm/b2c/v1/currentUser/accountExistenceInformation', async (c) => {
    const { login, googleRecaptchaToken } = question.parse(await c.req.json());
    const refusal = checkCaptcha(c, googleRecaptchaToken, 'RECAPTCHA_ENFORCED_FOR_LOGIN');
    if (refusal) return refusal;
    const { world } = c.var.state;
    const customer = findByLogin(world, login);
    // An account from a store can't be used with a password yet, so the question itself sends the
    // link. Asking again sends no second one while the first is open.
    if (customer && !customer.password) sendSetupLink(c.var.state, customer, c.var.origins.web);
    // Matters only if there is no online account. Somebody with nothing but a membership gets true
    // for the rewards and in-store flags, and false for the others.
    const isMember = world.memberships.some(({ person }) => person.email === login.toLowerCase());
    // JSON leaves out undefined fields, so the e-mail address is sent only to somebody who typed a
    // user name. The phone number 4025550128 becomes (***) ***-0128.
    return c.json({
      passwordExistsFlag: !!customer?.password,
      ecommerceAccountExistsFlag: !!customer,
      rewardsAccountExistsFlag: customer ? !!customer.rewards : isMember,
      inStoreEnrollmentFlag: customer ? !customer.password : isMember,
      standaloneAccountFlag: !!customer && !customer.rewards,
      email: login.includes('@') ? undefined : customer?.email,
      phoneNumber: customer?.phone && hidePhone(customer.phone),
    });
  })

  .post('/ecomm/b2c/v1/currentUser/dynamic-credential', async (c) => {
    const { loginId, googlRecaptchaToken, destination } = codeRequest.parse(await c.req.json());
    const refusal = checkCaptcha(
      c,
      googlRecaptchaToken,
      'RECAPTCHA_ENFORCED_FOR_SEND_CODE',
      'RECAPTCHA_ENFORCED_FOR_SEND_OTP_CODE',
    );
    if (refusal) return refusal;
    const customer = findByLogin(c.var.state.world, loginId);
    // An unknown login gets the same 204 as a known one, but no message is sent. SMS is the only
    // destination that the schema accepts, so without one the code goes to the e-mail address.
    if (customer) sendPasscode(c.var.state, customer, destination ? customer.phone : customer.email);
    return c.body(null, 204);
  })

  .post(
    '/ecomm/b2c/v1/currentUser/resetPassword',
    requireCustomer(async (c, customer) => {
      // Parsing throws on a weak password, which leaves maySetPassword in place for another try.
      const { password } = z.object({ password: newPassword }).parse(await c.req.json());
      if (!c.var.session.maySetPassword)
        return refuse(c, 400, {
          code: '1043',
          key: 'codeRequired',
          message: 'Please sign in with a code first.',
        });
      customer.password = password;
      signOutElsewhere(c, customer);
      // One sign-in with a code is good for one change. The next request gets the 400 above.
      delete c.var.session.maySetPassword;
      return c.body(null, 204);
    }),
  )

  .post('/ecomm/b2c/v1/currentUser', async (c) => {
    const body = newAccount.parse(await c.req.json());
    const { session, state } = c.var;
    const refusal = checkCaptcha(c, body.googleRecaptchaToken, 'RECAPTCHA_ENFORCED_FOR_USER_REGISTRATION');
    if (refusal) return refusal;
    if (isEmailTaken(state.world, body.email))
      return refuse(c, 409, {
        code: '1012',
        key: 'emailTaken',
        message: 'This email address has an account already, or had one. Please use another one.',
      });
    const { rewardsNumber: rewardsId } = body;
    const membership = rewardsId ? findMembership(state.world, { rewardsId }) : undefined;
    // The number must exist, be the one proven in this session, and not be linked to another
    // customer yet. A failure of any of these gets the same reply, which doesn't tell them apart.
    const isOwn =
      !!membership && session.verifiedRewardsId === rewardsId && !isLinked(state.world, membership);
    if (rewardsId && !isOwn)
      return refuse(c, 400, {
        code: '1210',
        key: 'rewardsAccountNotProven',
        message: 'We could not link this Rewards account. Please look it up again.',
      });
    // Without a rewards number, membership is undefined and openAccount opens a new one. The
    // customer isn't signed in by this request.
    return c.json({ id: openAccount(state.world, body, membership).profileId }, 201);
  });
