import type { YmmeModel, YmmeSection, YmmeSectionItem } from '../../../state/ymmeRecords';

/** Converts "SubModel" to "subModel". */
export const decapitalize = <Text extends string>(text: Text) =>
  (text.charAt(0).toLowerCase() + text.slice(1)) as Uncapitalize<Text>;

/** Adds the item's title and id under the section's field names, such as `make` and `makeId`. */
export const prepareAcesSectionData = (section: string, item: YmmeSectionItem): YmmeModel => ({
  ...item,
  [decapitalize(section)]: item.title,
  [`${decapitalize(section)}Id`]: item.id,
});

export const prepareDisplayNameFromYMMEModel = ({ year, make, model, subModel }: YmmeModel): string =>
  [year, make, model, subModel].filter(Boolean).join(' ');

/** Keeps groups without a match, as empty groups. */
export function filterItems(sections: YmmeSection[], query: string): YmmeSection[] {
  if (!query) return sections;
  const searchText = query.toLowerCase();
  return sections.map(({ title, data }) => ({
    title,
    data: data.filter((item) => item.title.toLowerCase().includes(searchText)),
  }));
}

const nicknames: Record<string, string> = { chevy: 'Chevrolet', vw: 'Volkswagen' };
const toPlain = (text: string) => text.toLowerCase().replace(/[\s-]/g, '');

/** Also matches without spaces and dashes, and by nickname: "f150" finds the F-150, and "chevy" finds Chevrolet. */
export function fuzzyFilterItems(sections: YmmeSection[], typed: string): YmmeSection[] {
  const query = typed.trim();
  const exact = filterItems(sections, query);
  if (exact.some(({ data }) => data.length > 0)) return exact;
  const searchText = toPlain(nicknames[query.toLowerCase()] ?? query);
  return exact.map(({ title }, index) => ({
    title,
    data: sections[index]!.data.filter((item) => searchText && toPlain(item.title).includes(searchText)),
  }));
}
