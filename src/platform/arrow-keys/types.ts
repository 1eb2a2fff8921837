export interface ArrowKeysPlatform {
  /**
   * Props for what goes around a list of choices: the arrow keys move the focus to the next choice, in a menu letters to
   * the next that begins with them. `role` is that of a choice.
   */
  arrowKeys: (role: string) => object;
  /**
   * Props for a picture that fingers enlarge and move, so that keys can do it too: Enter and the arrows, which tell how
   * far to look to the right and down. Keys don't reach a picture that is out of sight.
   */
  pictureKeys: (
    label: string,
    isShown: boolean,
    onEnter: () => void,
    onLook: (right: number, down: number) => void,
  ) => object;
}
