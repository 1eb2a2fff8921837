import { StyleSheet, View } from 'react-native';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { fetchUserDetails } from '@/core/session/sessionApi';
import { isUserLoggedSelector, profileIdSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Loader } from '@/design-system';

/** Tells members why they are asked for an address that their account has. Once that is read, the form fills in. */
export function HomeAddressFailure() {
  const isMember = useAppSelector(isUserLoggedSelector);
  const isRead = !!useAppSelector(profileIdSelector);
  const [runOne, isReading] = useOneAtATime();
  if (!isMember || isRead) return null;
  return (
    <View style={styles.place}>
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

// As high as the line, so that the form doesn't jump with each try.
const styles = StyleSheet.create({ place: { minHeight: 68, justifyContent: 'center' } });
