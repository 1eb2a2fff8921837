import { type AxiosAdapter, type AxiosResponse, type InternalAxiosRequestConfig, isAxiosError } from 'axios';

/**
 * Android doesn't report a dead connection, so every request has a timeout. Reads can be repeated, and must end before the
 * retry: a browser delays a request while the same one is in flight. Changes get more time, as they may have been made.
 */
const getTimeout = ({ method }: InternalAxiosRequestConfig) => (method === 'get' ? 15_000 : 120_000);

/**
 * Sends `sentConfig` in place of `config`, and lets `fixHeaders` correct the headers of the response, also of a
 * failed one. Callers get their own `config` back.
 */
export async function sendWithAdapter(
  send: AxiosAdapter,
  config: InternalAxiosRequestConfig,
  sentConfig: InternalAxiosRequestConfig,
  fixHeaders: (headers: AxiosResponse['headers']) => void,
) {
  try {
    const reply = await send({ ...sentConfig, timeout: sentConfig.timeout || getTimeout(sentConfig) });
    fixHeaders(reply.headers);
    return { ...reply, config };
  } catch (error) {
    if (isAxiosError(error)) {
      error.config = config;
      if (error.response) {
        fixHeaders(error.response.headers);
        error.response.config = config;
      }
    }
    throw error;
  }
}
