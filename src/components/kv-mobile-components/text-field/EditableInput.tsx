export { TextInput as EditableInput } from 'react-native';
