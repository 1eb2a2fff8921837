/*
 * Shows the preferred store from the application state, with its address, opening message and
 * links for directions and a call. The component takes no props, so it follows the selected store
 * wherever it's placed. Optional data is left out rather than shown empty.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { formattedPhoneNumber, toTitleCase } from '@/core/formatters';
import { useAppSelector } from '@/core/store/hooks';
import { callNumber, getDirections } from '@/features/stores/components/storeActions';
import { getPreferredStore } from '@/features/stores/state/storesSlice';

/** The customer's store, which can replace the part. */
export function MyStoreDetails() {
  const store = useAppSelector(getPreferredStore);
  // Without a preferred store the whole block disappears, including its heading.
  if (!store) return null;
  const { address, city, state, zipCode, storeNum, messageToDisplay, openedNow, phone } = store;
  // The double negation matters for the message and the phone: an empty string would otherwise be
  // rendered as a child of a View, which React Native doesn't allow outside a Text.
  return (
    <View style={styles.store}>
      <Title role="heading">My Store Details</Title>
      <Body>{toTitleCase(address)}</Body>
      <Body>{`${toTitleCase(city)}, ${state} ${zipCode}`}</Body>
      <Body size={3} italic color={colors.gray5}>
        Store # {storeNum}
      </Body>
      {!!messageToDisplay && (
        <Body color={openedNow ? colors.stateGreen : colors.stateRed}>{messageToDisplay}</Body>
      )}
      <View style={styles.links}>
        <LinkButton
          title="Get Directions"
          accessibilityHint="Open map with store address"
          onPress={() => void getDirections(store)}
          style={styles.link}
        />
        {!!phone && (
          <LinkButton
            title={formattedPhoneNumber(phone)}
            accessibilityHint="Call Store"
            onPress={() => void callNumber(phone)}
            style={styles.link}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The links wrap, so a long phone number or large text moves the second one to its own line.
 */
const styles = StyleSheet.create({
  store: { padding: 12, borderRadius: 4, backgroundColor: colors.gray1 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  link: { justifyContent: 'center', minHeight: 44 },
});
