import { html } from 'hono/html';
import type { HtmlEscapedString } from 'hono/utils/html';

export type Html = HtmlEscapedString | Promise<HtmlEscapedString>;

/** A page of the world outside the app, as plain as can be. */
export const drawPage = (title: string, content: Html) =>
  html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body {
          margin: 24px;
          font: 16px/1.5 system-ui;
        }
        h1 {
          font-size: 22px;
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
