/*
 * Fills the place of a store list with an icon, an optional title, a message and, if a handler is
 * given, a retry link. Title and message are also joined into one announcement, so "No Results"
 * and "There is none." become "No Results There is none."
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import type { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { EmptyList } from '@/components/kv-mobile-components/lists/EmptyList';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';

interface StoresSearchEmptyViewProps {
  icon: KVIconList;
  /**
   * Without a title there is no heading, and EmptyList gets no announcement text either, since
   * that is built only when a title exists.
   */
  title?: string;
  message: string;
  /** Set when the stores couldn't be loaded. */
  onRetry?: () => void;
}

/** Shown instead of an empty list of stores. */
export const StoresSearchEmptyView = ({ icon, title, message, onRetry }: StoresSearchEmptyViewProps) => (
  <EmptyList
    picture={<SharedIcon icon={icon} size={64} color={colors.gray6} />}
    announcement={title && `${title} ${message}`}
    testID="store-empty-view"
  >
    {!!title && <Title style={styles.text}>{title}</Title>}
    <Subtitle size={2} color={colors.gray5} style={styles.text}>
      {message}
    </Subtitle>
    {onRetry && <LinkButton title="Try again" color={colors.black} onPress={onRetry} />}
  </EmptyList>
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
