import { StyleSheet, View } from 'react-native';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { fetchUserDetails } from '@/core/session/sessionApi';
import { isUserLoggedSelector, profileIdSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Loader } from '@/design-system';

/** Tells signed-in customers that their address couldn't be loaded. After a successful retry, the form fills itself. */
export function HomeAddressFailure() {
  const isMember = useAppSelector(isUserLoggedSelector);
  const isRead = !!useAppSelector(profileIdSelector);
  const [runOne, isReading] = useOneAtATime();
  if (!isMember || isRead) return null;
  return (
    <View style={styles.placeholder}>
      {isReading ? (
        <Loader />
      ) : (
        <ListFailure
          isInset
          text="We couldn't load your address."
          onRetry={() => void runOne(fetchUserDetails)}
        />
      )}
    </View>
  );
}

// As high as the message, so that the form doesn't move with each retry.
const styles = StyleSheet.create({ placeholder: { minHeight: 68, justifyContent: 'center' } });
