import { Pressable, StyleSheet } from 'react-native';
import { Body } from '@/components/kv-mobile-components/typography';

interface LineLinkProps {
  title: string;
  /** Names the part as well. */
  label?: string;
  onPress: () => void;
  disabled?: boolean;
}

/** Something to do with one line of a list. */
export const LineLink = ({ title, label, onPress, disabled }: LineLinkProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} disabled={disabled} style={styles.link}>
    <Body underline>{title}</Body>
  </Pressable>
);

const styles = StyleSheet.create({ link: { height: 44, justifyContent: 'center' } });
