import { html, raw } from 'hono/html';
import type { HtmlEscapedString } from 'hono/utils/html';
import { roboto } from './roboto';

export type Html = HtmlEscapedString | Promise<HtmlEscapedString>;

/** A plain page, such as one of the web site or of an outside service. */
export const renderPage = (title: string, content: Html) =>
  html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        ${raw(roboto)} body {
          margin: 24px 16px;
          color: #202124;
          font:
            16px/1.5 Roboto,
            sans-serif;
        }
        a {
          color: #0050b3;
        }
        h1 {
          margin: 0 0 16px;
          font-size: 23px;
          line-height: 28px;
        }
        input,
        select,
        button {
          box-sizing: border-box;
          width: 100%;
          min-height: 44px;
          margin: 4px 0;
          font: inherit;
        }
      </style>
      <body>
        <h1>${title}</h1>
        ${content}
      </body>
    </html>`;
