import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

export interface Refusal {
  code?: string;
  key: string;
  /** What the customer reads. */
  message: string;
  /** Each thing that is wrong; the message alone when left out. */
  details?: { key: string; message: string }[];
}

/** Answers a call that fails the way all of the retailer's back ends do. Every member is a text. */
export const refuse = (c: Context, status: ContentfulStatusCode, refusal: Refusal) => {
  const { code = String(status), key, message, details = [{ key, message }] } = refusal;
  return c.json(
    {
      errorCode: code,
      errorMessageKey: key,
      errorMessageDefault: message,
      errorCodeDescription: message,
      errorPath: c.req.path,
      errorDetails: details.map((detail) => ({
        errorCode: code,
        errorMessageKey: detail.key,
        errorMessageDefault: detail.message,
      })),
    },
    status,
  );
};
