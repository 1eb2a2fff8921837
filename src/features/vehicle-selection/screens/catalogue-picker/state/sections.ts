/** The steps of the picker in order. */
export const SectionTitles = ['Year', 'Make', 'Model', 'SubModel', 'Engine'] as const;
export type SectionTitle = (typeof SectionTitles)[number];

export const isBacktracking = (current: SectionTitle, previous?: SectionTitle): boolean =>
  !!previous && SectionTitles.indexOf(previous) > SectionTitles.indexOf(current);
