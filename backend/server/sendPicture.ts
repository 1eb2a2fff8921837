import type { Context } from 'hono';
import { refuse } from './refuse';

/** Sends an SVG, or a 404 if there is none. */
export const sendPicture = (c: Context, picture: string | false | undefined) =>
  picture
    ? c.body(picture, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' })
    : refuse(c, 404, { key: 'pictureNotFound', message: 'There is no such picture.' });
