import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { getMimeType } from 'hono/utils/mime';
import type { BuildEnvironment } from '../../src/platform/environment/types';
import type { ServiceEnv } from '../server/context';
import { drawPage } from '../server/drawPage';

const webApp = path.join(__dirname, '../../dist/web');
const compress = promisify(gzip);

const notBuilt = drawPage(
  'The app is not built yet',
  html`<p>Run <code>npm run build</code>, then load this page again.</p>`,
);

interface BuiltFile {
  modified: number;
  plain: Uint8Array<ArrayBuffer>;
  compressed: Uint8Array<ArrayBuffer>;
}

/** The app as it was built, with the addresses of this very back end. */
export const builtApp = (environment: () => BuildEnvironment, folder = webApp) => {
  const files = new Map<string, BuiltFile>();

  /** Compresses a file once, not for every page that asks for it. */
  const read = async (name: string) => {
    const found = await stat(path.join(folder, name)).catch(() => null);
    if (!found?.isFile()) return undefined;
    const known = files.get(name);
    if (known?.modified === found.mtimeMs) return known;
    const plain = new Uint8Array(await readFile(path.join(folder, name)));
    const file = { modified: found.mtimeMs, plain, compressed: new Uint8Array(await compress(plain)) };
    files.set(name, file);
    return file;
  };

  return new Hono<ServiceEnv>()
    .get('/environment.js', (c) =>
      c.body(`globalThis.__ENVIRONMENT__ = ${JSON.stringify(environment(), null, 2)};\n`, 200, {
        'Content-Type': 'text/javascript; charset=utf-8',
        'Cache-Control': 'no-store',
      }),
    )
    .get('*', async (c, next) => {
      // An absolute path can't lead out of the folder, whatever dots it holds.
      const name = path.posix.normalize(c.req.path);
      const asset = await read(name);
      const isPage =
        !/^\/(ecomm|external|api)\//.test(name) &&
        (name === '/' || !!c.req.header('accept')?.includes('text/html'));
      const file = asset ?? (isPage ? await read('/index.html') : undefined);
      if (!file) return isPage ? c.html(notBuilt, 503) : next();

      const type = getMimeType(asset ? name : '/index.html');
      const isHashed = /[.-][0-9a-f]{32}\./.test(name);
      const zipped = c.req.header('accept-encoding')?.includes('gzip');
      return c.body(zipped ? file.compressed : file.plain, 200, {
        'Content-Type': type ?? 'application/octet-stream',
        'Cache-Control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
        Vary: 'Accept-Encoding',
        ...(zipped && { 'Content-Encoding': 'gzip' }),
      });
    });
};
