import type { YmmeModel, YmmeSection, YmmeSectionItem } from '../../../state/ymmeRecords';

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

const nicknames: Record<string, string> = { chevy: 'Chevrolet', vw: 'Volkswagen' };
const toPlain = (text: string) => text.toLowerCase().replace(/[\s-]/g, '');

/** What is typed finds what it means, too: "f150" the F-150, "chevy" a Chevrolet. */
export function findItems(sections: YmmeSection[], typed: string): YmmeSection[] {
  const query = typed.trim();
  const exact = filterItems(sections, query);
  if (exact.some(({ data }) => data.length > 0)) return exact;
  const wanted = toPlain(nicknames[query.toLowerCase()] ?? query);
  return exact.map(({ title }, index) => ({
    title,
    data: sections[index]!.data.filter((item) => wanted && toPlain(item.title).includes(wanted)),
  }));
}
