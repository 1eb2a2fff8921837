import { useRef, useState } from 'react';
import { getComponentsLocation } from '../../api/repairInformationApi';
import type { ComponentPart } from '../../api/wire';

/** Loads the list of parts page by page, until a page is empty. */
export function useComponents(catalogVehicleId: string, firstPage: ComponentPart[]) {
  const [parts, setParts] = useState(firstPage);
  const [hasFailed, setHasFailed] = useState(false);
  /** True while a page is loading, and after the last one. */
  const isStopped = useRef(false);

  const fetchMore = async () => {
    if (isStopped.current) return;
    isStopped.current = true;
    try {
      const page = await getComponentsLocation(catalogVehicleId, parts.length);
      setParts([...parts, ...page]);
      isStopped.current = page.length === 0;
    } catch {
      setHasFailed(true);
    }
  };

  const retry = () => {
    setHasFailed(false);
    isStopped.current = false;
    void fetchMore();
  };
  return { parts, hasFailed, fetchMore, retry };
}
