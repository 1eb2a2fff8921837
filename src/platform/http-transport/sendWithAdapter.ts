import { type AxiosAdapter, type AxiosResponse, type InternalAxiosRequestConfig, isAxiosError } from 'axios';

/**
 * A connection that has died doesn't say so, and Android then waits for ever, with all that waits for the request. What
 * reads can be asked for again, and has to end before that: a browser holds the same request back while one is under way.
 * A change is given longer, as it may have been made.
 */
const getTimeout = ({ method }: InternalAxiosRequestConfig) => (method === 'get' ? 15_000 : 120_000);

/**
 * Sends `sent` in place of `config` and lets `mend` correct the reply, also that of an error. Callers find the request
 * as they made it.
 */
export async function sendWithAdapter(
  send: AxiosAdapter,
  config: InternalAxiosRequestConfig,
  sent: InternalAxiosRequestConfig,
  mend: (headers: AxiosResponse['headers']) => void,
) {
  try {
    const reply = await send({ ...sent, timeout: sent.timeout || getTimeout(sent) });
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
