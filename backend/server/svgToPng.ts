import { createMiddleware } from 'hono/factory';

/**
 * All pictures here are SVG, which a phone's picture views can't show. Browsers and command-line tools accept SVG or
 * anything. All other clients get a PNG.
 */
export const svgToPng = createMiddleware(async (c, next) => {
  await next();
  const isDrawing = c.res.headers.get('content-type')?.startsWith('image/svg');
  if (!isDrawing || /svg|\*\/\*/.test(c.req.header('accept') ?? '')) return;
  const { Resvg } = await import('@resvg/resvg-js');
  const pixels = new Resvg(await c.res.text()).render().asPng();
  c.res = new Response(new Uint8Array(pixels), { headers: { 'Content-Type': 'image/png' } });
});
