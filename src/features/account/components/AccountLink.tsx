import { Pressable, StyleSheet } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';

interface AccountLinkProps {
  title: string;
  onPress: () => void;
  /** For a link to a web page or to the phone's settings. */
  weblink?: boolean;
  bold?: boolean;
}

/** A row of a list that opens a screen or a web page. */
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
