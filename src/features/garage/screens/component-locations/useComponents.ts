import { useRef, useState } from 'react';
import { getComponentsLocation } from '../../api/repairInformationApi';
import type { ComponentPart } from '../../api/wire';

/** The parts whose place is known, page by page. An empty page is the end. */
export function useComponents(catalogVehicleId: string, firstPage: ComponentPart[]) {
  const [parts, setParts] = useState(firstPage);
  const [hasFailed, setHasFailed] = useState(false);
  /** While a page is on its way, and once there are no more. */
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
