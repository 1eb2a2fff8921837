import type { AxiosRequestConfig, CustomParamsSerializer, RawAxiosRequestHeaders } from 'axios';
import { Fetcher } from './fetcher';

/** Ask it for nothing but `_getInstance`, where a reply has to be read in another way than as JSON. */
export const fetcher = new Fetcher();

/**
 * Requests to the retailer's back ends. Each takes a path of an endpoint table and resolves with the body of the reply;
 * `handleServiceError` turns a failure into a message.
 */
export const getRequest = <Reply>(url: string, params?: object): Promise<Reply> => fetcher.get(url, params);

export const postRequest = <Reply>(
  url: string,
  data?: unknown,
  formEncoded = false,
  headers?: RawAxiosRequestHeaders,
): Promise<Reply> => fetcher.post(url, data, formEncoded, headers);

/** For a question that the back end wants to be posted, such as a search. */
export const postQuery = <Reply>(url: string, question: unknown): Promise<Reply> =>
  fetcher.ask(url, question);

export const putRequest = <Reply>(url: string, data?: unknown, formEncoded = false): Promise<Reply> =>
  fetcher.put(url, data, formEncoded);

export const patchRequest = <Reply>(url: string, data?: unknown, formEncoded = false): Promise<Reply> =>
  fetcher.patch(url, data, formEncoded);

export const deleteRequest = <Reply>(url: string, data?: unknown, formEncoded = false): Promise<Reply> =>
  fetcher.delete(url, data, formEncoded);

/** Only for the session's own renewal. */
export const renewalRequest = (url: string, data: unknown): Promise<void> => fetcher.renew(url, data);

/** Puts the request interceptor on the shared client anew. */
export const setRequestInterceptor = (): void => fetcher.setRequestInterceptor();

/** Requests to other companies, which get neither cookies nor headers of the app. */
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
