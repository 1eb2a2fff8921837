const levelNames = ['Level 1', 'Level 2', 'Level 3', 'Level 4'];

/** The categories that a page's name tells of: "app:brakes:brake-pads" has two. Other pages have none. */
export function getCategoryLevels(pageType: string, pageName: string) {
  const [, ...pieces] = pageType === 'category' ? pageName.split(':') : [];
  const levels = pieces[0] === 'top' || pieces.length > levelNames.length ? [] : pieces;
  const [categoryLevel1 = '', categoryLevel2 = '', categoryLevel3 = '', categoryLevel4 = ''] = levels;
  return {
    categoryLevel1,
    categoryLevel2,
    categoryLevel3,
    categoryLevel4,
    categoryLevelName: levelNames[levels.length - 1] ?? '',
  };
}
