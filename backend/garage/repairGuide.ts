/*
 * Turns a vehicle's repair guide into pages of HTML and lists of subpages. `toChapters` hands out
 * the first page ids, and `toPage` reads such an id back and adds one more position for each
 * subpage. The id therefore holds all that is needed to find a page, and no state is kept between
 * requests.
 */
import type { ChapterReply, RepairGuideReply } from '../../src/features/garage/api/wire';
import { roboto } from '../server/roboto';
import { readGuide } from '../world/repair/guide';
import type { Vehicle } from '../world/types';
import { findVehicle } from '../world/vehicles/vehicles';
import { nameOf } from './vehicleInfo';

// A page id is the vehicle's id and the position in the guide, such as "3301191-2-1-1".

export const toChapters = (vehicle: Vehicle): ChapterReply[] =>
  readGuide(vehicle).map(({ name }, index) => ({
    chapterName: name,
    pageID: `${vehicle.catalogVehicleId}-${index + 1}`,
  }));

/** The app shows this text in a web view, so it needs the app's font. */
export const toGuideHtml = (html: string) =>
  `<style>${roboto} body{margin:0 16px 0 0;font:16px/1.5 Roboto,sans-serif;color:#202124}</style>${html}`;

const toHtml = (title: string, vehicle: Vehicle, lines: string[], list: 'ol' | 'ul') => {
  // `&` has to be replaced first, or the `&` of a new `&lt;` would be escaped again.
  const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  const items = lines.map((line) => `<li style="margin-bottom:12px">${escape(line)}</li>`).join('');
  return toGuideHtml(
    `<h2>${escape(title)}</h2><p>${escape(nameOf(vehicle))}</p><${list} style="padding-left:24px">${items}</${list}>`,
  );
};

/** A page, with the list of its subpages. */
export const toPage = (pageId: string): RepairGuideReply | undefined => {
  const [vehicleId, ...path] = pageId.split('-');
  const vehicle = findVehicle(vehicleId);
  if (!vehicle) return undefined;
  // Positions count from 1 in the id and from 0 in the guide: `3301191-2-1` gives chapter 1,
  // section 0 and an undefined title, which selects the list of titles below.
  const [chapter, section, title] = path.map((position) => Number(position) - 1);
  // A position outside the guide gives `{}`, so `sections` is undefined and the caller gets no
  // page.
  const { name, sections } = readGuide(vehicle)[chapter!] ?? {};
  if (!sections) return undefined;

  if (section === undefined)
    return {
      sections: sections.map((entry, index) => ({
        sectionName: entry.name,
        pageID: `${pageId}-${index + 1}`,
      })),
      bodyContent: toHtml(
        name!,
        vehicle,
        sections.map((entry) => entry.name),
        'ul',
      ),
    };

  const { name: sectionName, titles } = sections[section] ?? {};
  if (!titles) return undefined;
  if (title === undefined)
    return {
      sectionTitles: {
        [pageId]: titles.map((entry, index) => ({ titleName: entry.name, pageID: `${pageId}-${index + 1}` })),
      },
      bodyContent: toHtml(
        sectionName!,
        vehicle,
        titles.map((entry) => entry.name),
        'ul',
      ),
    };

  // The last level has steps instead of subpages, so its list is numbered.
  const leaf = titles[title];
  return leaf && { bodyContent: toHtml(leaf.name, vehicle, leaf.steps, 'ol') };
};
