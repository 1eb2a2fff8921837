import type { ChapterReply, RepairGuideReply, SectionReply, SectionTitleReply } from './wire';

export interface RepairGuideEntry {
  name: string;
  pageId: string;
}

export interface RepairGuidePage {
  /** The entries open a further level. */
  hasNextPage: boolean;
  guides: RepairGuideEntry[];
}

export const lastPage: RepairGuidePage = { hasNextPage: false, guides: [] };

export const mapGetRepairGuides = ({ chapterName, pageID }: ChapterReply): RepairGuideEntry => ({
  name: chapterName,
  pageId: pageID,
});

export const mapGetRepairGuidesDetailsSections = ({
  sectionName,
  pageID,
}: SectionReply): RepairGuideEntry => ({
  name: sectionName,
  pageId: pageID,
});

export const mapGetRepairGuidesDetailsSectionTitles = ({
  titleName,
  pageID,
}: SectionTitleReply): RepairGuideEntry => ({ name: titleName, pageId: pageID });

/** Chapters hold sections, and sections hold titles, which are the last level. */
export function mapGetRepairGuideDetails(
  { sections, sectionTitles }: RepairGuideReply,
  level: number,
  pageId: string,
): RepairGuidePage {
  const titles = sectionTitles?.[pageId];
  if (level === 1 && sections)
    return { hasNextPage: true, guides: sections.map(mapGetRepairGuidesDetailsSections) };
  if (level === 2 && titles)
    return { hasNextPage: true, guides: titles.map(mapGetRepairGuidesDetailsSectionTitles) };
  return lastPage;
}
