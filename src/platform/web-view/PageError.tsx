import { Pressable, StyleSheet, Text, View } from 'react-native';

/** Looks like the error view of the app's own screens. */
export const PageError = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.cover}>
    <Text style={styles.text}>This page didn't load.</Text>
    <Pressable role="button" onPress={onRetry} style={styles.button}>
      <Text style={styles.label}>Try again</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 16,
    backgroundColor: '#ffffff',
  },
  text: { color: '#202124', fontSize: 16, fontWeight: '700' },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: '#202124',
  },
  label: {
    color: '#ffffff',
    fontFamily: 'KestrovaCondensedMedium',
    fontSize: 14,
    letterSpacing: 0.4,
    textTransform: 'uppercase',
  },
});
