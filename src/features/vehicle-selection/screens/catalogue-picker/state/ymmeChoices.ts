import type { YmmeModel, YmmeSection, YmmeSectionItem } from '@/features/vehicle-selection/api/ymmeRecords';

/** "SubModel" becomes "subModel". */
export const decapitalize = <Text extends string>(text: Text) =>
  (text.charAt(0).toLowerCase() + text.slice(1)) as Uncapitalize<Text>;

/** A chosen item under the names that the picker's model has for its section. */
export const prepareAcesSectionData = (section: string, item: YmmeSectionItem): YmmeModel => ({
  ...item,
  [decapitalize(section)]: item.title,
  [`${decapitalize(section)}Id`]: item.id,
});

export const prepareDisplayNameFromYMMEModel = ({ year, make, model, subModel }: YmmeModel): string =>
  [year, make, model, subModel].filter(Boolean).join(' ');

/** Groups stay, even when nothing in them fits. */
export function filterItems(sections: YmmeSection[], query: string): YmmeSection[] {
  if (!query) return sections;
  const wanted = query.toLowerCase();
  return sections.map(({ title, data }) => ({
    title,
    data: data.filter((item) => item.title.toLowerCase().includes(wanted)),
  }));
}
