/*
 * Lays out a full-screen lookup below a toolbar. While `matches` is empty it shows the titled form
 * passed as children, and after that a scrolling list in its place. It keeps no state: the parent
 * does the lookup, sets `matches` and `isBusy`, and gets the pressed vehicle through `onSelect`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, KVIconList } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { Title } from '@/components/kv-mobile-components/typography';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import type { VehicleMatch } from '../../api/vinApi';
import { VehicleResults } from './VehicleResults';

/**
 * Takes the same props as `VehicleResults` and adds only the gray panel around it, which is at
 * least 525 high.
 */
export const VehicleResultsList = (props: ComponentProps<typeof VehicleResults>) => (
  <View style={styles.panel}>
    <VehicleResults {...props} />
  </View>
);

interface LookupScreenProps {
  /**
   * Belongs to the form and goes away with it. The toolbar keeps its own fixed title.
   */
  title: string;
  onClose: () => void;
  /** If there are several matches, they replace the form permanently. */
  matches: VehicleMatch[];
  onSelect: (vehicle: VehicleMatch) => void;
  /** While true, only the toolbar can be pressed. */
  isBusy: boolean;
  /**
   * The form's fields. They unmount when matches arrive, so anything needed after that has to be
   * kept in the parent.
   */
  children: ReactNode;
}

/** A screen for finding a vehicle by its VIN or license plate. */
export function LookupScreen({ title, onClose, matches, onSelect, isBusy, children }: LookupScreenProps) {
  // The top inset applies to the whole screen. The bottom one is inside the list's content, so the
  // last vehicle can scroll clear of the edge.
  const { top, bottom } = useSafeAreaInsets();
  // A single match is enough to replace the form. A parent that wants no list for one vehicle has
  // to keep it out of `matches`.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ModalToolbar title="Add Vehicle" backIcon={KVIconList.closeAndroid} onBack={onClose} />
      {matches.length > 0 ? (
        <View style={styles.results}>
          <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
            <VehicleResultsList vehicleResults={matches} onPressSelectedVehicle={onSelect} />
          </ScrollView>
          <Loading isLoading={isBusy} />
        </View>
      ) : (
        <KeyboardAwareScrollView
          bottomOffset={16}
          keyboardShouldPersistTaps="handled"
          style={isBusy && styles.busy}
          contentContainerStyle={styles.form}
        >
          <Title size={3} role="heading" style={styles.title}>
            {title}
          </Title>
          {children}
        </KeyboardAwareScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: 525, paddingBottom: 16, backgroundColor: colors.gray1 },
  // In a browser, the stack's card would grow with a long list and not scroll.
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  results: { flex: 1, backgroundColor: colors.gray1 },
  busy: { pointerEvents: 'none' },
  form: { padding: 16, paddingTop: 24 },
  title: { marginBottom: 16 },
});
