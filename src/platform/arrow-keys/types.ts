export interface ArrowKeysPlatform {
  /**
   * Props for the element around a list of choices. Arrow keys move the focus to the next choice. In a menu, letters
   * move it to the next choice that starts with them. `role` is the role of the choices.
   */
  arrowKeys: (role: string) => object;
  /**
   * Props that let a keyboard zoom and move a picture. Enter zooms, and arrow keys call `onPan` with the distances to
   * the right and down. Keys skip a picture that isn't shown.
   */
  pictureKeys: (
    label: string,
    isShown: boolean,
    onEnter: () => void,
    onPan: (right: number, down: number) => void,
  ) => object;
}
