import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The longest pause between the two halves of a double tap. */
const LONGEST_PAUSE_MS = 300;

/**
 * Takes the second half of a double tap, which was meant for what lay here before. Draw it over what comes to light after
 * a press; keys and screen readers pass it by.
 */
export function TapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), LONGEST_PAUSE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp ? <View style={StyleSheet.absoluteFill} /> : null;
}
