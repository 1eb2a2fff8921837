export interface SharePlatform {
  /**
   * Lets the customer send a text to somebody, in the way of their choice. Where there is no such choice, the text is
   * copied, and the answer is "copied". Rejects when neither works.
   */
  share: (content: { title: string; message: string }) => Promise<'shared' | 'copied' | 'dismissed'>;
}
