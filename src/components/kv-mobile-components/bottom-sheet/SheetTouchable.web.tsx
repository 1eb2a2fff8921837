/** In a browser, the phone's version would be two nested buttons, one of them without a name. */
export { TouchableOpacity as SheetTouchable } from 'react-native';
