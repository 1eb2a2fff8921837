import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

export interface Refusal {
  code?: string;
  key: string;
  /** Shown to the customer. */
  message: string;
  /** One entry for each error. By default, the message alone. */
  details?: { key: string; message: string }[];
}

/** Sends an error in the form that all of the retailer's services use. */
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
