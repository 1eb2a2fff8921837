/** Whether a text from a service is a web address, and nothing that would run. */
export const isValidHttpUrl = (text: string): boolean =>
  URL.canParse(text) && ['http:', 'https:'].includes(new URL(text).protocol);
