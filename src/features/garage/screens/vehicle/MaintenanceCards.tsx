/*
 * Decides what a customer can reach from below the default vehicle. There are three outcomes: a
 * guest gets the sign-in card, a signed-in customer without a vehicle gets nothing, and the rest
 * get two cards, side by side or stacked.
 */
import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { AuthCard, type AuthCardProps } from './AuthCard';
import { MaintenanceCard } from './MaintenanceCard';

interface MaintenanceCardsProps extends AuthCardProps {
  isLoggedIn: boolean;
  isShoppingWithoutVehicle: boolean;
  onServiceHistoryPress: () => void;
  onRepairHelpPress: () => void;
}

/**
 * `MaintenanceCard` calls these as plain functions, so a hook in one of them would run as part of
 * the card.
 */
const ServiceIcon = () => <SharedIcon icon={KVIconList.listTimer} size={22} color={colors.gray6} />;
const RepairIcon = () => <SharedIcon icon={KVIconList.tools} size={22} color={colors.gray6} />;

/** Links to the service history and to repair help. Both need an account, so a guest is invited to create one. */
export function MaintenanceCards({
  isLoggedIn,
  isShoppingWithoutVehicle,
  onServiceHistoryPress,
  onRepairHelpPress,
  ...signIn
}: MaintenanceCardsProps) {
  // Stays above the early returns, because React needs the same hooks on every render.
  const isStacked = useIsStacked();
  // Comes before the vehicle check, so a guest without a vehicle is still invited.
  if (!isLoggedIn) return <AuthCard {...signIn} />;
  if (isShoppingWithoutVehicle) return null;
  return (
    <View style={[styles.row, isStacked && styles.column]}>
      <MaintenanceCard title="Service History" renderIcon={ServiceIcon} onPress={onServiceHistoryPress} />
      <MaintenanceCard title="Repair Help" renderIcon={RepairIcon} onPress={onRepairHelpPress} />
    </View>
  );
}

/**
 * `column` is applied on top of `row` and changes only the direction, so the gap of 12 then
 * separates the cards vertically.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginHorizontal: 16, marginBottom: 24 },
  column: { flexDirection: 'column' },
});
