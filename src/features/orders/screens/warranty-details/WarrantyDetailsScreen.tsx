/*
 * Arranges one warranty from the route parameters under a fixed header: its status, then the part,
 * then what the store needs. The same record goes to each section, and nothing is loaded here.
 * Opening the screen also reports it to analytics with the warranty's data.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { parseWarrantyData } from '@/analytics/payloads/warrantyPayload';
import { SCREENS } from '@/analytics/screens/screens';
import { useReportScreen } from '@/analytics/screens/useReportScreen';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { StickyHeader } from '@/components/kv-mobile-components/sticky-header/StickyHeader';
import type { AccountRoutes, InnerScreenProps } from '@/navigation/routes';
import { WarrantyProductDetails } from './WarrantyProductDetails';
import { WarrantyReplacementInstructions } from './WarrantyReplacementInstructions';
import { WarrantyStatusHeader } from './WarrantyStatusHeader';

type WarrantyDetailsScreenProps = InnerScreenProps<AccountRoutes, 'WarrantyDetails'>;

/** A warranty, with the data that a store needs to replace the part. */
export function WarrantyDetailsScreen({ route, navigation }: WarrantyDetailsScreenProps) {
  const { warranty } = route.params;
  // The payload function takes a list, so the single warranty is wrapped in one.
  useReportScreen(SCREENS.WarrantyDetails, parseWarrantyData([warranty]));
  return (
    <View style={styles.screen}>
      <StickyHeader
        headerTitle="Warranty Details"
        accessibilityRole="header"
        staticTitle
        onBackPress={navigation.goBack}
      />
      <ScrollView>
        <WarrantyStatusHeader warranty={warranty} />
        <View style={styles.column}>
          <WarrantyProductDetails warranty={warranty} />
          <WarrantyReplacementInstructions warranty={warranty} />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The screen fills its parent by absolute position. The status header is outside the padded
 * column, so it can span the full width.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  column: { gap: 16, padding: 16 },
});
