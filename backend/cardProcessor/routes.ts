import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';
import { checkCard, issueToken, toTokenizedCard } from './cards';

/** Exchanges card numbers for tokens, so that the shop never sees a number. */
export const cardProcessorRoutes = new Hono<ServiceEnv>().post('/', async (c) => {
  const fields = new URLSearchParams(await c.req.text());
  const number = fields.get('accountNumber') ?? '';
  const response = checkCard(number, fields.get('cvv') ?? '');
  if (response !== '870') return c.json({ response, orderId: fields.get('orderId') });
  return c.json({
    response,
    orderId: fields.get('orderId'),
    paypageRegistrationId: issueToken(c.var.state, toTokenizedCard(number)),
    firstSix: number.slice(0, 6),
    lastFour: number.slice(-4),
  });
});
