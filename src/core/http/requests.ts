import type { AxiosRequestConfig, CustomParamsSerializer, RawAxiosRequestHeaders } from 'axios';
import { Fetcher } from './fetcher';

/** Only the functions below and tests use the client directly. */
export const fetcher = new Fetcher();

// Requests to the retailer's back ends. They take a path of `core/endpoints/` and resolve to the body of the reply.
// `handleServiceError` turns a failure into a message.

export const getRequest = <Reply>(url: string, params?: object): Promise<Reply> => fetcher.get(url, params);

export const postRequest = <Reply>(
  url: string,
  data?: unknown,
  formEncoded = false,
  headers?: RawAxiosRequestHeaders,
): Promise<Reply> => fetcher.post(url, data, formEncoded, headers);

/** For a read that the back end takes as a POST, such as a search. */
export const postQuery = <Reply>(url: string, query: unknown): Promise<Reply> =>
  fetcher.postQuery(url, query);

export const putRequest = <Reply>(url: string, data?: unknown, formEncoded = false): Promise<Reply> =>
  fetcher.put(url, data, formEncoded);

export const patchRequest = <Reply>(url: string, data?: unknown, formEncoded = false): Promise<Reply> =>
  fetcher.patch(url, data, formEncoded);

export const deleteRequest = <Reply>(url: string, data?: unknown, formEncoded = false): Promise<Reply> =>
  fetcher.delete(url, data, formEncoded);

/** Only for the renewal of the session. */
export const renewalRequest = (url: string, data: unknown): Promise<void> => fetcher.renew(url, data);

/** Replaces the request interceptor of the shared client. */
export const setRequestInterceptor = (): void => fetcher.setRequestInterceptor();

/** For other companies, which get neither the cookies nor the headers of the app. */
export const getExternalUrl = <Reply>(
  url: string,
  params?: object,
  paramsSerializer?: CustomParamsSerializer,
  headers?: RawAxiosRequestHeaders,
): Promise<Reply> => fetcher.getExternalUrl(url, params, paramsSerializer, headers);

export const postExternalUrl = <Reply>(
  url: string,
  data?: unknown,
  formEncoded = false,
  config?: AxiosRequestConfig,
): Promise<Reply> => fetcher.postExternalUrl(url, data, formEncoded, config);
