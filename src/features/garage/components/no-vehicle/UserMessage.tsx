/*
 * Shows one of two texts, depending on who the visitor is. Whoever isn't a guest gets plain text
 * without a press action, and it stays invisible while the visitor is still unknown. A guest gets
 * a button whose wording follows the streamlined sign-in setting. The component keeps no state and
 * leaves the press to its caller.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import type { Visitor } from '@/core/session/userSlice';
import { useIsStreamlined } from '@/features/sign-in/components/useSignInChoice';

interface UserMessageProps {
  visitor: Visitor;
  /**
   * Reaches the guest's button only; the plain text ignores it.
   */
  onPress: () => void;
}

/** Explains why to add a vehicle. A guest is also asked to sign in. */
export function UserMessage({ visitor, onPress }: UserMessageProps) {
  // Read before the branch, because a hook has to run on every render, although only the guest's
  // text needs the value.
  const isStreamlined = useIsStreamlined();
  if (visitor !== 'guest')
    return (
      // Until the session is known, the hidden text reserves the space.
      <Body
        aria-hidden={visitor === 'unknown'}
        style={[styles.text, styles.member, visitor === 'unknown' && styles.hidden]}
      >
        Add a vehicle to quickly find the right parts, track your service history and find free repair help.
      </Body>
    );
  return (
    <TouchableOpacity activeOpacity={0.75} onPress={onPress} accessibilityRole="button">
      <Body style={styles.text}>
        {isStreamlined ? (
          <Body bold underline color={colors.black1}>
            Sign in or Create Account
          </Body>
        ) : (
          <Body bold color={colors.orange2}>
            Sign In
          </Body>
        )}
        {
          ' to see your saved vehicles, keep track of your service history and get access to thousands of repair guides for free.'
        }
      </Body>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  text: { marginHorizontal: 30, textAlign: 'center', color: colors.gray6 },
  hidden: { opacity: 0 },
  member: { fontSize: 13, lineHeight: 19 },
});
