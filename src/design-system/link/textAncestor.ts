/** True inside a text element. */
export { unstable_TextAncestorContext as TextAncestor } from 'react-native';
