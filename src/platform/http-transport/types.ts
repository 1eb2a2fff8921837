import type { AxiosAdapter } from 'axios';

export interface HttpTransportPlatform {
  /**
   * The `adapter` of every axios client that sends `Cookie` or `User-Agent`, or reads `set-cookie`.
   * `set-cookie` is always a list, also in the response of an error.
   */
  httpAdapter: AxiosAdapter;
}
