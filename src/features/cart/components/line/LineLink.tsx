import { Pressable, StyleSheet } from 'react-native';
import { Body } from '@/components/kv-mobile-components/typography';

interface LineLinkProps {
  title: string;
  /** For screen readers, with the name of the part. */
  label?: string;
  onPress: () => void;
  disabled?: boolean;
}

/** An action for one line of a list. */
export const LineLink = ({ title, label, onPress, disabled }: LineLinkProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} disabled={disabled} style={styles.link}>
    <Body underline>{title}</Body>
  </Pressable>
);

const styles = StyleSheet.create({ link: { height: 44, justifyContent: 'center' } });
