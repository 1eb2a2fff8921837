export interface PressPlatform {
  /**
   * Gives the value, but while the customer presses somewhere the one from before. A press on a button takes the focus
   * from a field first: a message that comes or goes by that would push the button away under the finger. Once it has come,
   * the second half of a double tap is ignored: it would hit what lies there now.
   */
  useSettled: <Value>(value: Value) => Value;
}
