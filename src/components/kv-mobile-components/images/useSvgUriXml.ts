import { createPlainClient } from '@/core/http/plainClient';
import { useFetch } from '../hooks/useFetch';

const client = createPlainClient();

/** Loads the source of an SVG file. */
export function useSvgUriXml(address?: string) {
  const queryFn = async () => {
    if (!address) return undefined;
    const { status, data } = await client.get<string>(address, { responseType: 'text' });
    return status === 200 ? data : undefined;
  };
  const { data, loading, error } = useFetch({ queryFn, watch: address, enabled: !!address });
  return { xml: data, loading, error };
}
