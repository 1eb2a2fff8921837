import { useQuery } from '@tanstack/react-query';
import { reportServiceCall } from '@/analytics/reporting/serviceCalls';
import { getSectionDataList } from '../../../api/catalogueApi';
import type { YmmeModel, YmmeSection } from '../../../state/ymmeRecords';
import { FETCH_FAILED, trackYmmeFailure } from '../../../state/ymmeReports';
import type { SectionTitle } from './sections';
import { useYMMEConfig } from './useYMMEConfig';
import { prepareAcesSectionData } from './ymmeChoices';

type Chosen = Pick<YmmeModel, 'year' | 'make' | 'makeId' | 'model' | 'modelId' | 'subModelId'>;

interface SectionData extends Chosen {
  section: SectionTitle;
  vehicleType: string;
  /**
   * Called with the only choice, or with undefined if there is none. Not called once the customer has left the section.
   */
  onAutoSelect?: (choice?: YmmeModel) => void;
  enabled?: boolean;
}

/** Finds the only choice. A popular one is in two groups, and still counts as one. */
function findOnlyItem(list: YmmeSection[]) {
  const first = list[0]?.data[0];
  const isOnly = list.every(({ data }) => data.length === 1 && data[0]?.id === first?.id);
  return isOnly ? first : undefined;
}

/** Loads the choices of a section, and loads them again at each visit. */
export function useYmmeSectionData({
  section,
  vehicleType,
  onAutoSelect,
  enabled = true,
  year,
  make,
  makeId,
  model,
  modelId,
  subModelId,
}: SectionData) {
  const { isTransitionPhase, isHolvik, isSectionOptional } = useYMMEConfig({ vehicleType });
  const chosen: Chosen = { year, make, makeId, model, modelId, subModelId };

  const fetchSection = async () => {
    const list = await getSectionDataList({
      section,
      ymmeModel: chosen,
      vehicleType,
      isTransitionPhase,
      isHolvik,
    });
    // A required section without choices is a dead end, so it is treated as a failure that can be retried.
    if (!isSectionOptional(section) && list.every(({ data }) => data.length === 0))
      throw new Error(`There is no ${section} to choose.`);
    return list;
  };

  return useQuery({
    queryKey: ['ymmeData', section, chosen, vehicleType, isTransitionPhase, isHolvik],
    queryFn: async ({ signal }) => {
      try {
        const list = await reportServiceCall(`ymme_${section.toLowerCase()}`, fetchSection);
        const onlyItem = findOnlyItem(list);
        const isEmpty = list.every(({ data }) => data.length === 0);
        // Called before the list shows, so that the list doesn't flash on the way to the next section.
        if (section !== 'Year' && section !== 'Make' && !signal.aborted && (onlyItem || isEmpty))
          onAutoSelect?.(onlyItem && prepareAcesSectionData(section, onlyItem));
        return list;
      } catch (error) {
        trackYmmeFailure(FETCH_FAILED);
        throw error;
      }
    },
    enabled,
    staleTime: 0,
    retry: false,
    // A refetch would reset the customer's position in the list.
    refetchOnWindowFocus: false,
  });
}
