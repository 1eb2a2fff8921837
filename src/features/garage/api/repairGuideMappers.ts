import type { ChapterReply, RepairGuideReply, SectionReply, SectionTitleReply } from './wire';

export interface RepairGuideEntry {
  name: string;
  pageId: string;
}

export interface RepairGuidePage {
  /** They open a further level. None on the last one. */
  guides: RepairGuideEntry[];
  /** The text of the page itself. It comes from outside: `RepairGuideText` shows it. */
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

/** Chapters hold sections, and sections hold titles, which are the last level. */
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
