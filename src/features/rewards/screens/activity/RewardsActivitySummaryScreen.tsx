import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { StickyHeader } from '@/components/kv-mobile-components/sticky-header/StickyHeader';
import { Body, Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { DATE_PATTERN } from '@/core/days';
import { formatTransactionDate } from '@/core/formatters';
import { type ActivityDetailRow, buildRewardActivityDataSource } from '../../state/activityRows';
import type { AccountRoutes } from '@/navigation/routes';

const Section = ({ rows }: { rows: ActivityDetailRow[] }) => (
  <View style={styles.section}>
    {rows
      .filter(({ value }) => value)
      .map(({ label, value, color }) => (
        <View key={label} style={styles.row}>
          <Body color={colors.gray6}>{label}</Body>
          <Subtitle color={color} style={styles.value}>
            {value}
          </Subtitle>
        </View>
      ))}
  </View>
);

const Separator = () => <View style={styles.separator} />;

/** Shows how one purchase changed the customer's credits and rewards. */
export function RewardsActivitySummaryScreen({
  navigation,
  route,
}: StackScreenProps<AccountRoutes, 'RewardsActivitySummary'>) {
  const { reward } = route.params;
  return (
    <View style={styles.screen}>
      <StickyHeader
        headerTitle="Activity Summary"
        accessibilityRole="header"
        staticTitle
        onBackPress={navigation.goBack}
        rightButton={null}
      />
      <FlatList
        data={buildRewardActivityDataSource(reward)}
        keyExtractor={(_rows, index) => String(index)}
        renderItem={({ item }) => <Section rows={item} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <View style={styles.top}>
            <Title size={3}>#{reward.transactionNumber}</Title>
            {reward.orderType !== '-' && (
              <Subtitle>Order Date: {formatTransactionDate(DATE_PATTERN, reward.transactionDate)}</Subtitle>
            )}
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  top: { gap: 4, padding: 16 },
  section: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  // Without this, a browser would break the line between the minus and the amount.
  value: { flexShrink: 0 },
  separator: { height: 1, marginHorizontal: 16, backgroundColor: colors.gray2 },
});
