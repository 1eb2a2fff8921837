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
  /** Takes the only choice, or none where there is nothing to choose. Not called once the customer has moved on. */
  onAutoSelect?: (choice?: YmmeModel) => void;
  enabled?: boolean;
}

/** What is popular is listed among all the others as well, and is still one choice. */
function findOnlyItem(list: YmmeSection[]) {
  const first = list[0]?.data[0];
  const isOnly = list.every(({ data }) => data.length === 1 && data[0]?.id === first?.id);
  return isOnly ? first : undefined;
}

/** The choices of one section, asked for anew whenever the customer comes to it. */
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
    // Nobody can go on from a required section without a choice: better to offer another try.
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
        // Before the list is shown, so that it doesn't flash up on the way to the next section.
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
    // A list that changes by itself would take the customer's place in it.
    refetchOnWindowFocus: false,
  });
}
