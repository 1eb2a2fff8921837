import { isAxiosError, isCancel } from 'axios';
import { GENERIC_ERROR_MESSAGE } from '@/core/constants';
import { isWebPage } from './readReply';

/** With this body the back end answers a call that failed. */
export interface BackendErrorBody {
  errorCode?: string;
  errorMessageKey?: string;
  /** The text meant for the customer. */
  errorMessageDefault?: string;
  errorCodeDescription?: string;
  errorPath?: string;
  errorDetails?: BackendErrorDetail[] | null;
}

export interface BackendErrorDetail {
  errorMessageDefault?: string;
  [name: string]: unknown;
}

export interface ServiceErrorInfo {
  errorCode: string;
  errorMessageKey: string;
  /** Ready to be shown; empty when the back end gave no text. */
  errorMessage: string;
  errorObject: BackendErrorBody;
  errorDetails?: BackendErrorDetail[];
  errorCodeDescription: string;
}

const genericError: ServiceErrorInfo = {
  errorCode: '',
  errorMessageKey: '',
  errorMessage: GENERIC_ERROR_MESSAGE,
  errorObject: {},
  errorDetails: undefined,
  errorCodeDescription: '',
};

/** The JSON body of the reply that a request failed with. */
export function getErrorBody<Body extends object = BackendErrorBody>(error: unknown): Body | undefined {
  const body = (error as { response?: { data?: unknown } } | null | undefined)?.response?.data;
  return typeof body === 'object' && body ? (body as Body) : undefined;
}

/** Turns any failed call into a record whose message a screen can show. */
export function handleServiceError(error: unknown): ServiceErrorInfo {
  const body = getErrorBody(error) ?? {};
  // Such a text is the server's own trouble, never meant for a customer.
  if (/[Ee]xception/.test(body.errorMessageDefault ?? '')) return genericError;
  return {
    errorCode: body.errorCode || '-1',
    errorMessageKey: body.errorMessageKey ?? '',
    errorMessage: body.errorMessageDefault ?? '',
    errorObject: body,
    errorDetails: body.errorDetails ?? undefined,
    errorCodeDescription: body.errorCodeDescription ?? '',
  };
}

/**
 * The back end has looked at a request and said no. A lost connection, a server in trouble, a gateway that answers with a
 * web page, the bot protection (403) or too many calls (429) say nothing of what was asked, and may even follow a change
 * that was made.
 */
export const isRejection = (error: unknown): boolean =>
  isAxiosError(error) &&
  !!error.response &&
  error.response.status < 500 &&
  !isWebPage(error.response.data) &&
  ![403, 408, 429].includes(error.response.status);

/** The HTTP status that a request failed with; undefined when no reply came. */
export const getErrorStatus = (error: unknown): number | undefined =>
  isAxiosError(error) ? error.response?.status : undefined;

/** The back end doesn't know who asks, or no longer. */
export const isUnauthorized = (error: unknown): boolean => getErrorStatus(error) === 401;

/** The caller has cancelled the request through its signal. */
export const isCancelled = (error: unknown): boolean => isCancel(error);

/** What the back end had to say about a form that was sent. */
export class WebserviceFormError extends Error {
  override name = 'WebserviceFormError';

  constructor(
    readonly formExceptions: readonly string[] = [],
    ...rest: ConstructorParameters<typeof Error>
  ) {
    super(...rest);
  }
}

/** An error whose message was written for the customer. */
export class CustomerError extends Error {
  override name = 'CustomerError';
}

/**
 * The one text that a customer reads about any failure: what the back end says, or what was thrown for them to read, or
 * the fallback. What the HTTP client or a library says, such as "Network Error", is never shown.
 */
export function getErrorText(error: unknown, fallback = GENERIC_ERROR_MESSAGE): string {
  const { errorMessage } = handleServiceError(error);
  if (errorMessage) return errorMessage;
  const ownText =
    error instanceof WebserviceFormError
      ? error.formExceptions[0]
      : error instanceof CustomerError && error.message;
  return ownText || fallback;
}
