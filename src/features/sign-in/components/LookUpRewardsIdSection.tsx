import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Button, ChevronDown, ChevronUp, Icon, Text } from '@/design-system';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';

interface LookUpRewardsIdSectionProps {
  onEnterMyIDPress: () => void;
  onLookupMyIDPress: () => void;
}

/** Lets a customer who joined the rewards programme in a store link that account. */
export function LookUpRewardsIdSection({ onEnterMyIDPress, onLookupMyIDPress }: LookUpRewardsIdSectionProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.band}>
      <Pressable
        role="button"
        aria-label="Did you sign up in-store?"
        accessibilityHint="Activate to lookup or enter your ID"
        aria-expanded={isOpen}
        testID="expand-lookup-rewards-section-icon"
        onPress={ignoreDoubleTap(() => setIsOpen(!isOpen))}
        style={styles.header}
      >
        <Text size="100" weight="bold">
          Did you sign up in-store?
        </Text>
        <Icon svg={isOpen ? ChevronUp : ChevronDown} />
      </Pressable>
      {isOpen && (
        <View style={styles.content}>
          <Text size="087">
            Did you sign up for Kestrova Rewards in-store? Choose an option below to link your Rewards ID to
            your online account.
          </Text>
          <View style={styles.buttons}>
            <Button
              onPress={onLookupMyIDPress}
              style={styles.button}
              attributes={{ testID: 'cta-lookup-my-id-button' }}
            >
              Look Up My ID
            </Button>
            <Button
              variant="secondary"
              onPress={onEnterMyIDPress}
              style={styles.button}
              attributes={{ testID: 'cta-enter-my-id-button' }}
            >
              Enter My ID
            </Button>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Cancels the screen's padding, so that the background is as wide as the screen.
  band: { marginHorizontal: -16, paddingHorizontal: 16, backgroundColor: colors.gray1 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  content: { gap: 16, paddingBottom: 16 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, paddingHorizontal: 4 },
});
