import type { YmmeStep } from '../../api/identificationApi';
import type { YmmeSectionItem } from '../../state/ymmeRecords';
import type { YmmeNavigation, YmmeStepParams } from '../../state/ymmeRoutes';

/** The item's title and id under the step's field names, such as `make` and `makeId`. */
export const prepareSectionData = (step: YmmeStep, { id, title }: YmmeSectionItem): YmmeNavigation => ({
  [step.toLowerCase()]: title,
  [`${step.toLowerCase()}Id`]: id,
});

/** The choices for the next step. */
export const addChoice = (chosen: YmmeNavigation, choice: YmmeNavigation): YmmeNavigation => ({
  year: chosen.year || choice.year || '',
  make: chosen.make || choice.make || '',
  makeId: chosen.makeId || choice.makeId || '',
  model: chosen.model || choice.model || '',
  modelId: chosen.modelId || choice.modelId || '',
  engine: choice.engine || '',
  engineId: choice.engineId || '',
});

export const prepareHeaderSubtitle = ({
  ymmeSection,
  ymmeNavigationSection: { ymmeNavigation },
}: YmmeStepParams): string => {
  const { year, make, model } = ymmeNavigation;
  return ymmeSection === 'Year' ? '' : [year, make, model].filter(Boolean).join(' ');
};
