import { getState } from '@/core/store/storeAccess';
import type { FilterType } from '@/features/catalogue/state/filterAnalyticsSlice';
import type { Refinement } from '@/features/catalogue/state/productRecords';

interface ReportedFilter {
  filterType: FilterType;
  filterGroup: string;
  filterName: string;
}

export const mapFilterToAnalyticsValue = ({ filterType, filterGroup, filterName }: ReportedFilter) =>
  `${filterType}: ${filterGroup}: ${filterName}`;

/** The data of a tap on a filter. A tap on a selected filter removes it. */
export const constructAnalyticsFilterEvent = ({
  type = 'Standard',
  selected,
  filterGroup,
  name,
}: Pick<Refinement, 'selected' | 'filterGroup' | 'name'> & { type?: FilterType }) => ({
  event_name: selected ? 'removeFilter' : 'applyFilter',
  selectedFilterValue: mapFilterToAnalyticsValue({ filterType: type, filterGroup, filterName: name }),
});

/** The filters that are currently applied, as one text. */
export const setAnalyticsFilter = () =>
  getState()
    .filterAnalytics.flatMap(({ groupType, filters }) =>
      filters.map(({ filterName, values }) =>
        mapFilterToAnalyticsValue({
          filterType: groupType,
          filterGroup: filterName,
          filterName: values.join(', '),
        }),
      ),
    )
    .join(' | ');
