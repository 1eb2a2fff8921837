import { useEffect, useState } from 'react';
import { addNetworkListener } from '.';
import { unknown } from './unknown';

export function useNetworkState() {
  const [state, setState] = useState(unknown);
  useEffect(() => addNetworkListener(setState), []);
  return state;
}
