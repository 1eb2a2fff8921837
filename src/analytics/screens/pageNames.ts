/** One level of a page's name: "Heating, Cooling - HVAC" gives "heating-cooling-hvac". */
export const parseSiteSection = (label: string) =>
  label.toLowerCase().replace(/[,-]/g, '').replace(/\s/g, '-').replace(/-{2,}/g, '-');

/** The labels of categories as levels of a page's name: "brakes:brake-pads". */
export const parseShopCategories = (labels: readonly string[]) => parseSiteSection(labels.join(':'));
