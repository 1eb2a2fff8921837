import { Pressable, StyleSheet } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';

interface AccountLinkProps {
  title: string;
  onPress: () => void;
  /** It leads out of the app's own screens. */
  weblink?: boolean;
  bold?: boolean;
}

/** A line of a list that opens something. */
export const AccountLink = ({ title, onPress, weblink = false, bold }: AccountLinkProps) => (
  <Pressable role="button" testID="account-link" onPress={onPress} style={styles.row}>
    <Body size={1} bold={bold}>
      {title}
    </Body>
    <SharedIcon
      icon={weblink ? KVIconList.mfArrowRight : KVIconList.caretRight}
      size={weblink ? 20 : 24}
      color={colors.gray5}
      style={weblink && styles.upwards}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  upwards: { marginRight: 2, transform: [{ rotate: '-45deg' }] },
});
