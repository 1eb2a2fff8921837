export interface PickerNavigation {
  isFocused: () => boolean;
  navigate: (route: 'Tab', params: undefined, options: { pop: boolean }) => void;
}

/** Back to the tab that the customer came from. The sheet beneath the picker closes as well. */
export const closePicker = (navigation: PickerNavigation) =>
  navigation.navigate('Tab', undefined, { pop: true });
