/** The other one would be two buttons in a browser, one of them without a name. */
export { TouchableOpacity as SheetTouchable } from 'react-native';
