/** The raw colours. Components use the roles of the theme, and only import colours without a role from here. */

export const staticPalette = {
  'gray-50-static': 'rgba(255, 255, 255, 1)',
  'gray-700-static': 'rgba(20, 20, 20, 1)',
  'yellow-100-static': 'rgba(255, 200, 0, 1)',
  'blue-300-static': 'rgba(1, 95, 204, 1)',
  'dark-static': 'rgba(0, 0, 0, 0.3)',
};

/**
 * The static entries are spread into both palettes, so a role can also use a colour that stays the
 * same in both modes. A role can only use names that both palettes have: "color-orange-600",
 * "color-red-300" and "color-green-700" exist only here, so `createColors` can't read them. Greys
 * 100 and 200 are equal here but differ in the dark palette, so they can't be swapped. Keep the
 * form "rgba(…, opacity)": `Toggle` scales the last number of the accent colour, and its pattern
 * would leave a hex colour unchanged and thus opaque.
 */
export const lightPalette = {
  ...staticPalette,
  'color-gray-50': 'rgba(255, 255, 255, 1)',
  'color-gray-100': 'rgba(242, 242, 242, 1)',
  'color-gray-200': 'rgba(242, 242, 242, 1)',
  'color-gray-300': 'rgba(214, 214, 214, 1)',
  'color-gray-400': 'rgba(148, 148, 148, 1)',
  'color-gray-500': 'rgba(110, 110, 110, 1)',
  'color-gray-600': 'rgba(72, 72, 72, 1)',
  'color-gray-700': 'rgba(32, 33, 36, 1)',
  'color-orange-100': 'rgba(252, 223, 204, 1)',
  'color-orange-300': 'rgba(243, 127, 0, 1)',
  'color-orange-500': 'rgba(242, 109, 13, 1)',
  'color-orange-600': 'rgba(211, 98, 16, 1)',
  'color-yellow-100': 'rgba(255, 200, 0, 1)',
  'color-red-100': 'rgba(213, 43, 30, 1)',
  'color-red-200': 'rgba(179, 0, 0, 1)',
  'color-red-300': 'rgba(134, 0, 0, 1)',
  'color-green-300': 'rgba(31, 116, 0, 1)',
  'color-green-700': 'rgba(20, 77, 0, 1)',
  'color-blue-300': 'rgba(0, 127, 175, 1)',
  'color-blue-700': 'rgba(1, 95, 204, 1)',
  'color-shadow-400': 'rgba(32, 33, 36, 0.5)',
};

/** The greys are reversed: 50 is almost black, and 700 is white. So a role uses the same entry in both modes. */
export const darkPalette = {
  ...staticPalette,
  'color-gray-50': 'rgba(20, 20, 20, 1)',
  'color-gray-100': 'rgba(29, 29, 29, 1)',
  'color-gray-200': 'rgba(32, 33, 36, 1)',
  'color-gray-300': 'rgba(72, 72, 72, 1)',
  'color-gray-400': 'rgba(110, 110, 110, 1)',
  'color-gray-500': 'rgba(148, 148, 148, 1)',
  'color-gray-600': 'rgba(214, 214, 214, 1)',
  'color-gray-700': 'rgba(255, 255, 255, 1)',
  'color-orange-100': 'rgba(252, 223, 204, 1)',
  'color-orange-300': 'rgba(211, 98, 16, 1)',
  'color-orange-500': 'rgba(243, 127, 0, 1)',
  'color-yellow-100': 'rgba(255, 200, 0, 1)',
  'color-red-100': 'rgba(179, 0, 0, 1)',
  'color-red-200': 'rgba(213, 43, 30, 1)',
  'color-green-300': 'rgba(70, 163, 35, 1)',
  'color-blue-300': 'rgba(0, 155, 214, 1)',
  'color-blue-700': 'rgba(1, 95, 204, 1)',
  'color-shadow-400': 'rgba(242, 242, 242, 0.5)',
};
