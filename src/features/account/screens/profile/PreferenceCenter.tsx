/*
 * Shows two switches for marketing messages, and saves a change as soon as a switch is flipped.
 * The new value is kept in local state while `save` runs, so the switch doesn't wait for the
 * account in the store. Once `save` has finished, the local value is dropped and the store decides
 * again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics';
import { colors } from '@/components/kv-mobile-components';
import { Switch } from '@/components/kv-mobile-components/cards/Switch';
import { Body } from '@/components/kv-mobile-components/typography';
import type { SubscriptionInfo } from '@/core/session/accountMappers';
import { useAppSelector } from '@/core/store/hooks';
import { ProfileDetailsBlock } from './ProfileDetails';
import type { useSaveProfile } from './useSaveProfile';

/**
 * The key names the setting in the store and in the saved data, so it must match both. `toEvent`
 * gives the analytics field for the same switch.
 */
const PREFERENCE_SWITCHES = [
  {
    key: 'receivePromoAndSpecialEvents',
    title: 'Kestrova Promotion & Events',
    toEvent: (isOn: boolean) => ({ promotions_Events: isOn }),
  },
  {
    key: 'receivePromoPrint',
    title: 'Mail Promotions & Coupons',
    toEvent: (isOn: boolean) => ({ service_Remainders: isOn }),
  },
] as const;

interface PreferenceCenterProps {
  save: ReturnType<typeof useSaveProfile>[0];
}

/** Switches for the messages that the retailer may send. */
export function PreferenceCenter({ save }: PreferenceCenterProps) {
  // A pending value wins over this one. `??` matters there: with a stored true and a pending
  // false, `||` would show the switch as on. With neither value, it is off.
  const stored = useAppSelector(({ user }) => user.profileAdditionalInfo);
  /** The new value of a switch while it is being saved. After that, the switch shows the account's value. */
  const [pending, setPending] = useState<Partial<SubscriptionInfo>>({});

  async function toggle({ key, toEvent }: (typeof PREFERENCE_SWITCHES)[number], isOn: boolean) {
    // Must come before the `await`, or the switch would jump back to its old value during the
    // save.
    setPending({ [key]: isOn });
    // Sends just the changed setting, not both. The analytics event is passed as a callback, which
    // leaves its timing to `save`.
    await save({ subscriptions: { [key]: isOn } }, null, () =>
      trackEvent('promotion_Center_Click', { form_Name: 'Preference_Center', ...toEvent(isOn) }),
    );
    // Back to the stored value. If the save has ended without changing the store, the switch
    // returns to its old position.
    setPending({});
  }

  return (
    <ProfileDetailsBlock headerTitle="Preference Center">
      {PREFERENCE_SWITCHES.map((preference, index) => (
        <View key={preference.key} style={[styles.row, index > 0 && styles.line]}>
          <Body>{preference.title}</Body>
          <Switch
            testID={`preference-switch-${index + 1}`}
            aria-label={preference.title}
            value={pending[preference.key] ?? stored?.[preference.key] ?? false}
            onValueChange={(isOn) => void toggle(preference, isOn)}
          />
        </View>
      ))}
    </ProfileDetailsBlock>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    marginHorizontal: 16,
  },
  line: { borderTopWidth: 1, borderTopColor: colors.gray2 },
});
