/**
 * Holds the three-letter country code of the United States.
 */
export const COUNTRY_CODE_USA = 'USA';
