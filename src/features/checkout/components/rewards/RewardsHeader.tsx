import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { SectionTitle } from '../DividedSection';
import { KvRewardsIcon } from '../paymentIcons';

interface RewardsHeaderProps {
  /** If false, the header invites the customer to add an account. */
  rewardsApplied: boolean;
  /** Opens the form for an account. If missing, the header isn't a button. */
  onPress?: () => void;
  onInfoIconPress: () => void;
}

export function RewardsHeader({ rewardsApplied, onPress, onInfoIconPress }: RewardsHeaderProps) {
  const title = rewardsApplied ? 'Kestrova Rewards®' : 'Add Kestrova Rewards®';
  const name = (
    <>
      <KvRewardsIcon width="30px" height="30px" />
      <SectionTitle role={onPress ? undefined : 'heading'} testID="rewards-v2-title">
        {title}
      </SectionTitle>
    </>
  );
  return (
    <View testID="rewards-v2-container" style={styles.row}>
      {onPress ? (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Open Add Kestrova Rewards"
          testID="rewards-container"
          onPress={onPress}
          style={styles.name}
        >
          {name}
        </TouchableOpacity>
      ) : (
        <View style={styles.name}>{name}</View>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Kestrova Rewards information"
        testID="rewards-v2-icon"
        onPress={onInfoIconPress}
        style={styles.info}
      >
        <SharedIcon icon={KVIconList.mfInfo} size={16} />
      </TouchableOpacity>
      {/* The rest of the row opens the same form. Screen readers and keyboards use the button. */}
      {onPress && (
        <Pressable aria-hidden accessible={false} tabIndex={-1} onPress={onPress} style={styles.rest}>
          <SharedIcon icon={KVIconList.caretRight} size={24} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  name: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, minHeight: 44, gap: 8 },
  info: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  // The icon has a margin of its own.
  rest: {
    flex: 1,
    minWidth: 24,
    alignItems: 'flex-end',
    justifyContent: 'center',
    height: 44,
    marginRight: -4,
  },
});
