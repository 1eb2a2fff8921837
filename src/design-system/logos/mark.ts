/** The brand's mark on a square of 24: a K whose arms hold a nut like a spanner. */
export const mark = {
  letter: 'M2 2h5v7.5L13.5 2H20l-8.5 10L20 22h-6.5L7 14.5V22H2z',
  nut: 'M22.8 12l-2.1 3.64h-4.2L14.4 12l2.1-3.64h4.2zM16.9 12a1.7 1.7 0 1 0 3.4 0 1.7 1.7 0 1 0-3.4 0',
};
