import { type AxiosAdapter, type AxiosResponse, type InternalAxiosRequestConfig, isAxiosError } from 'axios';

/**
 * Sends `sent` in place of `config` and lets `mend` correct the reply, also that of an error. Callers find the request
 * as they made it.
 */
export async function settle(
  send: AxiosAdapter,
  config: InternalAxiosRequestConfig,
  sent: InternalAxiosRequestConfig,
  mend: (headers: AxiosResponse['headers']) => void,
) {
  try {
    const reply = await send(sent);
    mend(reply.headers);
    return { ...reply, config };
  } catch (error) {
    if (isAxiosError(error)) {
      error.config = config;
      if (error.response) {
        mend(error.response.headers);
        error.response.config = config;
      }
    }
    throw error;
  }
}
