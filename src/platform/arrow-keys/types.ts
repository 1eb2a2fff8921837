export interface ArrowKeysPlatform {
  /**
   * Props for what goes around a list of choices: the arrow keys move the focus to the next choice, a
   * letter to the next that begins with it. `role` is that of a
   * choice; `onMove` is told the one that has the focus now.
   */
  arrowKeys: (role: string, onMove?: (choice: HTMLElement) => void) => object;
}
