import { StyleSheet, TextInput } from 'react-native';

/**
 * Password managers look for a login next to a password. Here it is known already. It isn't `readOnly`: Android tells them
 * only of fields that they could fill in.
 */
export const LoginForPasswordManager = ({ login }: { login: string }) => (
  <TextInput
    value={login}
    autoComplete="username"
    focusable={false}
    tabIndex={-1}
    aria-hidden
    importantForAccessibility="no-hide-descendants"
    style={styles.hidden}
  />
);

const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 },
});
