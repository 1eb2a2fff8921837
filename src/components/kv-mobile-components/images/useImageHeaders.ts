import { useEffect, useState } from 'react';
import { readCookies } from '@/core/cookies/cookies';
import { isRetailerHost } from '@/core/environment/hosts';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';

type Headers = Record<string, string>;

/** What the back end wants to see with every request. The customer's cookies go to the retailer's own hosts alone. */
async function getHeaders(address: string): Promise<Headers> {
  const headers: Headers = {
    'Content-Type': 'application/json;charset=UTF-8',
    Accept: 'application/json, text/plain',
    'X-Requested-By': ServiceModuleBridge.xRequestedBy,
    'User-Agent': ServiceModuleBridge.getUserAgent(),
  };
  if (!isRetailerHost(address)) return headers;
  return { ...headers, Cookie: (await readCookies()).text };
}

/** The headers for a picture's address: none at first, and none for a picture of the app. */
export function useImageHeaders(address: string): Headers | undefined {
  const [known, setKnown] = useState<{ address: string; headers: Headers }>();
  useEffect(() => {
    if (!address || !ServiceModuleBridge.env) return undefined;
    let isNewest = true;
    getHeaders(address).then(
      (headers) => isNewest && setKnown({ address, headers }),
      () => {}, // the picture is shown without them
    );
    return () => {
      isNewest = false;
    };
  }, [address]);
  return known?.address === address ? known.headers : undefined;
}
