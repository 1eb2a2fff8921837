import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';
import type { PayPalApproval } from './approvals';

const page = ({ amount, isEstimate }: PayPalApproval, payload: string) => `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>PayPal</title>
  <body style="font: 16px/1.5 system-ui; margin: 24px">
    <h1 style="font-size: 22px">Pay Kestrova</h1>
    <p>${isEstimate ? 'About ' : ''}$${amount.toFixed(2)} from your PayPal balance</p>
    ${isEstimate ? '<p>You will see the final total before you place your order.</p>' : ''}
    <form method="post" action="/answer">
      <input type="hidden" name="payload" value="${payload}" />
      <button name="answer" value="approved" style="font: inherit; padding: 10px 24px">Agree and pay</button>
      <button name="answer" value="canceled" style="font: inherit; padding: 10px 24px">Cancel</button>
    </form>
  </body>
</html>
`;

/** Where customers of PayPal agree to pay. */
export const payPalPages = new Hono<ServiceEnv>()
  .post('/approval', async (c) => {
    const { PaReq: payload } = await c.req.parseBody();
    if (typeof payload !== 'string' || !c.var.state.payPalApprovals.has(payload))
      return c.json({ data: 'Invalid request, contact Merchant' });
    return c.json({ requestUrl: `/pay?payload=${payload}` });
  })
  .get('/pay', (c) => {
    const payload = c.req.query('payload') ?? '';
    const approval = c.var.state.payPalApprovals.get(payload);
    return approval ? c.html(page(approval, payload)) : c.text('There is nothing to pay.', 404);
  })
  .post('/answer', async (c) => {
    const { payload = '', answer } = (await c.req.parseBody()) as Record<string, string>;
    const approval = c.var.state.payPalApprovals.get(payload);
    if (approval) approval.answer = answer === 'approved' ? 'approved' : 'canceled';
    return c.redirect(`${c.var.origins.web}/cartpaypalauth`, 303);
  });
