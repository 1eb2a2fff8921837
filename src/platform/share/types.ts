export interface SharePlatform {
  /**
   * Opens the system's share sheet. Where there is none, copies the text and resolves with "copied". Rejects when
   * neither works.
   */
  share: (content: { title: string; message: string }) => Promise<'shared' | 'copied' | 'dismissed'>;
}
