export interface PressPlatform {
  /**
   * Gives the value, but while the customer presses somewhere the one from before. A press on a button takes the focus
   * from a field first: a message that comes or goes by that would push the button away under the finger.
   */
  useSettled: <Value>(value: Value) => Value;
}
