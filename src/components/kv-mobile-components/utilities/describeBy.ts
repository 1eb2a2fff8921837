/**
 * Tells buttons of the same name apart by a text that stands beside them: a browser knows an attribute for its id, a phone
 * has a place for the text itself.
 */
export const describeBy = (id: string, text: string) => ({ 'aria-describedby': id, accessibilityHint: text });
