import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/design-system/button/Button';

export const PillButton = ({ testID, ...props }: ButtonProps & { testID: string }) => (
  <Button
    variant="pill"
    {...props}
    style={styles.pill}
    textStyle={styles.text}
    attributes={{ testID, hitSlop: 12 }}
  />
);

const styles = StyleSheet.create({
  pill: { height: 32, paddingVertical: 0 },
  // Phones cut off text that is higher than its line.
  text: { fontSize: 16, lineHeight: 20 },
});
