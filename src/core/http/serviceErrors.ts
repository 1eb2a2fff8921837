import { isAxiosError, isCancel } from 'axios';
import { GENERIC_ERROR_MESSAGE } from '@/core/constants';
import { isWebPage } from './normalizeReply';

/** The body of the back end's error replies. */
export interface BackendErrorBody {
  errorCode?: string;
  errorMessageKey?: string;
  /** The text for the customer. */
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
  /** Empty when the back end sent no text. */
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

/** The JSON body of an error reply. */
export function getErrorBody<Body extends object = BackendErrorBody>(error: unknown): Body | undefined {
  const body = (error as { response?: { data?: unknown } } | null | undefined)?.response?.data;
  return typeof body === 'object' && body ? (body as Body) : undefined;
}

/** Turns any failed call into a record whose message a screen can show. */
export function handleServiceError(error: unknown): ServiceErrorInfo {
  const body = getErrorBody(error) ?? {};
  // Some texts are exceptions of the server, such as "java.lang.NullPointerException".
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
 * The back end has processed the request and said no, so a change was surely not made. After any other failure it may
 * have been made: a lost connection, a server error, a gateway's web page, the bot protection (403), a timeout (408) or
 * too many requests (429).
 */
export const isRejection = (error: unknown): boolean =>
  isAxiosError(error) &&
  !!error.response &&
  error.response.status < 500 &&
  !isWebPage(error.response.data) &&
  ![403, 408, 429].includes(error.response.status);

/** Undefined when no reply came. */
export const getErrorStatus = (error: unknown): number | undefined =>
  isAxiosError(error) ? error.response?.status : undefined;

/** The back end doesn't know the customer, or the session has expired. */
export const isUnauthorized = (error: unknown): boolean => getErrorStatus(error) === 401;

export const isCancelled = (error: unknown): boolean => isCancel(error);

/** The back end's messages about a form that was sent. */
export class WebserviceFormError extends Error {
  override name = 'WebserviceFormError';

  constructor(
    readonly formExceptions: readonly string[] = [],
    ...rest: ConstructorParameters<typeof Error>
  ) {
    super(...rest);
  }
}

/** An error whose message may be shown to the customer. */
export class CustomerError extends Error {
  override name = 'CustomerError';
}

/**
 * The text to show for any failure: the back end's message, else that of a `WebserviceFormError` or `CustomerError`, else
 * the fallback. Messages of libraries, such as "Network Error", are never shown.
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
