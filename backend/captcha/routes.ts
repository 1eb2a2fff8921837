import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';
import { issueToken } from './tokens';

const page = (name: string) => readFile(path.join(__dirname, name), 'utf8');

/** Stands in for the captcha's vendor: the script for the retailer's pages, and the checks behind it. */
export const captchaRoutes = new Hono<ServiceEnv>()
  .get('/recaptcha/api.js', async (c) =>
    c.body(await page('widget.js'), 200, { 'Content-Type': 'text/javascript; charset=utf-8' }),
  )
  .get('/recaptcha/api2/bframe', async (c) => c.html(await page('challenge.html')))
  // Everyone passes. To show the challenge, a test overrides this reply with `{"challenge": true}`.
  .post('/recaptcha/api2/check', (c) => c.json({ token: issueToken(c.var.state) }))
  .post('/recaptcha/api2/solve', (c) => c.json({ token: issueToken(c.var.state) }));
