import { StyleSheet, View } from 'react-native';
import { Link, Text } from '@/design-system';

interface EmailDisplayProps {
  email: string;
  onChangeClick?: () => void;
}

/** Shows the login that the customer has typed, with a link to change it. */
export const EmailDisplay = ({ email, onChangeClick }: EmailDisplayProps) => (
  <View style={styles.row}>
    <Text
      size="087"
      weight="bold"
      style={styles.email}
      // Screen readers read the email as part of the link.
      attributes={onChangeClick && { 'aria-hidden': true, importantForAccessibility: 'no' }}
    >
      {email}
    </Text>
    {onChangeClick && (
      <Link
        size="small"
        onPress={onChangeClick}
        attributes={{
          testID: 'change-email-button',
          accessibilityLabel: email,
          accessibilityHint: 'Change your email',
        }}
      >
        Change
      </Link>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  // In a browser, a long address would overflow the row.
  email: { flexShrink: 1, maxWidth: '100%' },
});
