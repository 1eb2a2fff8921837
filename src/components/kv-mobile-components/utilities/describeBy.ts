/**
 * Adds a description to an element's name for screen readers, such as the part that a "Remove" button belongs to.
 * Browsers need the id of the describing element, phones the text itself.
 */
export const describeBy = (id: string, text: string) => ({ 'aria-describedby': id, accessibilityHint: text });
