import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

export interface Refusal {
  code?: string;
  key: string;
  /** What the customer reads. */
  message: string;
  /** One message for each thing that is wrong; the message alone when left out. */
  details?: string[];
}

/** Answers a call that fails the way all of the retailer's back ends do. Every member is a text. */
export const refuse = (c: Context, status: ContentfulStatusCode, refusal: Refusal) => {
  const { code = String(status), key, message, details = [message] } = refusal;
  const error = { errorCode: code, errorMessageKey: key };
  return c.json(
    {
      ...error,
      errorMessageDefault: message,
      errorCodeDescription: message,
      errorPath: c.req.path,
      errorDetails: details.map((detail) => ({ ...error, errorMessageDefault: detail })),
    },
    status,
  );
};
