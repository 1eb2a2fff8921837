import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/design-system/button/Button';

/** What is done with the rewards beside it. */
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
  // A phone cuts off what is higher than its line.
  text: { fontSize: 16, lineHeight: 20 },
});
