import type { AxiosAdapter } from 'axios';

export interface HttpTransportPlatform {
  /**
   * Goes into `adapter` of every axios client that sends `Cookie` or `User-Agent` or reads `set-cookie`.
   * `set-cookie` always arrives as a list, on replies and on the replies of errors.
   */
  httpAdapter: AxiosAdapter;
}
