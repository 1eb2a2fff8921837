/**
 * Has a reader say a text that stands beside a name, too, such as the part that one of many equal buttons is about: a browser
 * knows an attribute for its id, a phone has a place for the text itself.
 */
export const describeBy = (id: string, text: string) => ({ 'aria-describedby': id, accessibilityHint: text });
