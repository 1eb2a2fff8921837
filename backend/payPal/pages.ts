import { Hono } from 'hono';
import { html } from 'hono/html';
import type { ServiceEnv } from '../server/context';
import { renderPage } from '../server/renderPage';
import type { PayPalApproval } from './approvals';

const page = ({ amount, isEstimate }: PayPalApproval, payload: string) =>
  renderPage(
    'Pay Kestrova',
    html`<p>${isEstimate && 'About '}$${amount.toFixed(2)} from your PayPal balance</p>
      ${isEstimate && html`<p>You will see the final total before you place your order.</p>`}
      <form method="post" action="/answer">
        <input type="hidden" name="payload" value="${payload}" />
        <button name="answer" value="approved">Agree and pay</button>
        <button name="answer" value="canceled">Cancel</button>
      </form>`,
  );

/** The page on which customers approve a payment. */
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
