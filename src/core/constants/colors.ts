/** Colours that are missing in the app's palette. */
export const KVColors = {
  transparent: '#FFFFFF00',
  checkGreen: '#206009',
  translucentCheckGreen: '#2060091C',
  grayBorder: '#E6E6E6',
} as const;
