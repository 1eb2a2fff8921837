import type { ChapterReply, RepairGuideReply, SectionReply, SectionTitleReply } from './wire';

export interface RepairGuideEntry {
  name: string;
  pageId: string;
}

export interface RepairGuidePage {
  /** Entries of the next level. The last level has none. */
  guides: RepairGuideEntry[];
  /** The page's text. It is HTML from outside: show it only with `RepairGuideText`. */
  html?: string;
}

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

/** Level 1 lists a chapter's sections, and level 2 a section's titles. Titles are the last level. */
export function mapGetRepairGuideDetails(
  { sections = [], sectionTitles = {}, bodyContent }: RepairGuideReply,
  level: number,
  pageId: string,
): RepairGuidePage {
  const guides =
    level === 1
      ? sections.map(mapGetRepairGuidesDetailsSections)
      : level === 2
        ? (sectionTitles[pageId] ?? []).map(mapGetRepairGuidesDetailsSectionTitles)
        : [];
  return { guides, html: bodyContent };
}
