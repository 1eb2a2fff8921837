import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';
import { sendPicture } from '../server/sendPicture';
import { creditsGauge } from './creditsGauge';

export const pictureRoutes = new Hono<ServiceEnv>().get('/rewards/:file{credits-\\d-of-\\d\\.svg}', (c) => {
  const [, credits, needed] = /(\d)-of-(\d)/.exec(c.req.param('file'))!;
  return sendPicture(c, creditsGauge(Number(credits), Number(needed)));
});
