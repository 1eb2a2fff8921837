import { Text } from 'react-native';

/** Starts each word with a capital letter. The style comes from the surrounding text. */
export const CapitalizedText = ({ text }: { text: string }) => (
  <Text>{text.replace(/(?<!\S)\S/g, (letter) => letter.toUpperCase())}</Text>
);
