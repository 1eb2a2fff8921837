/*
 * Renders a titled list of search terms, one TermRow for each. The parent owns the terms: a press
 * or a removal is reported through callbacks, and the list changes only when new data is passed
 * in.
 */
import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, LinkButton } from '@/components/kv-mobile-components';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { TermRow } from './TermRow';

/**
 * Takes the free width of its row, which pushes the "Clear All" button to the end.
 */
export const SearchSectionTitle = ({ title }: { title: string }) => (
  <Title role="heading" style={styles.title}>
    {title}
  </Title>
);

interface SearchSectionProps {
  title: string;
  /**
   * The terms must be unique, because each serves as the React key of its row.
   */
  data: readonly string[];
  onPress: (term: string) => void;
  /**
   * Without this handler there is no "Clear All" button.
   */
  handleClearSearchHistory?: () => void;
  /**
   * Without this handler the rows have no remove button, so a list that cannot be edited leaves
   * out both.
   */
  handleClearSearchHistoryItem?: (term: string) => void;
}

/** A list of terms, such as the recent searches. */
export const SearchSection = ({
  title,
  data,
  onPress,
  handleClearSearchHistory,
  handleClearSearchHistoryItem,
}: SearchSectionProps) => (
  <View style={styles.section}>
    <View style={styles.top}>
      <SearchSectionTitle title={title} />
      {handleClearSearchHistory && (
        <LinkButton
          title="Clear All"
          accessibilityRole="button"
          accessibilityLabel={`Clear all ${title} items`}
          color={colors.black}
          onPress={handleClearSearchHistory}
        />
      )}
    </View>
    {data.map((term) => (
      <TermRow
        key={term}
        term={term}
        hint={`Select to search for ${term}`}
        onPress={() => onPress(term)}
        endButton={
          !!handleClearSearchHistoryItem && {
            icon: KVIconList.closeAndroid,
            size: 18,
            'aria-label': `Remove item ${term} from ${title}`,
            // Hands over the term and not its position, so it stays correct if the list has
            // changed.
            onPress: () => handleClearSearchHistoryItem(term),
          }
        }
      >
        <Body size={1} numberOfLines={1}>
          {term}
        </Body>
      </TermRow>
    ))}
  </View>
);

/**
 * The minimum height keeps the title row equally tall with and without the button.
 */
const styles = StyleSheet.create({
  title: { flex: 1 },
  section: { paddingTop: 16 },
  top: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 16 },
});
