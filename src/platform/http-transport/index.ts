import axios, { type AxiosResponse } from 'axios';
import { sendWithAdapter } from './sendWithAdapter';
import type { HttpTransportPlatform } from './types';

/** React Native joins several cookies with ", ", which their dates also contain. */
const splitCookies = (headers: AxiosResponse['headers']) => {
  const texts: string | string[] | undefined = headers['set-cookie'];
  if (texts) headers['set-cookie'] = [texts].flat().flatMap((text) => text.split(/,\s*(?=[^\s;,=]+=)/));
};

export const httpAdapter: HttpTransportPlatform['httpAdapter'] = async (config) =>
  // With credentials, the system's own cookie jar would replace the app's `Cookie` header.
  sendWithAdapter(axios.getAdapter('xhr'), config, { ...config, withCredentials: false }, splitCookies);
