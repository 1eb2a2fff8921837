import axios from 'axios';
import '@/core/http/errorJson';
import { useFetch } from '../hooks/useFetch';

/** The text of an SVG drawing, asked for without anything that tells of the app or its customer. */
export function useSvgUriXml(address?: string) {
  const queryFn = async () => {
    if (!address) return undefined;
    const { status, data } = await axios.get<string>(address, {
      withCredentials: false,
      responseType: 'text',
    });
    return status === 200 ? data : undefined;
  };
  const { data, loading, error } = useFetch({ queryFn, watch: address, enabled: !!address });
  return { xml: data, loading, error };
}
