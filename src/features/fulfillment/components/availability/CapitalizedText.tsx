import { Text } from 'react-native';

/** Each word with a capital, the other letters as they are. It looks like the text that it stands in. */
export const CapitalizedText = ({ text }: { text: string }) => (
  <Text>{text.replace(/(?<!\S)\S/g, (letter) => letter.toUpperCase())}</Text>
);
