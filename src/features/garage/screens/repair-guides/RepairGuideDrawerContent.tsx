import { Modal, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components';
import { useLayer } from '@/components/kv-mobile-components/elements/layers';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';
import type { RepairGuideEntry } from '../../api/repairGuideMappers';

interface RepairGuideDrawerContentProps {
  breadcrumbs: RepairGuideEntry[];
  /** Called with the number of levels to go up. */
  onBreadcrumbPress: (levels: number) => void;
  onClose: () => void;
}

/** The levels above a page, in a drawer at the right edge of the screen. */
export function RepairGuideDrawerContent({
  breadcrumbs,
  onBreadcrumbPress,
  onClose,
}: RepairGuideDrawerContentProps) {
  const { top, bottom } = useSafeAreaInsets();
  useLayer(onClose, true);
  const names = ['Repair Guides', ...breadcrumbs.map(({ name }) => name)];
  return (
    <Modal aria-label="Sections" transparent visible animationType="fade" onRequestClose={onClose}>
      <View style={styles.screen}>
        <Pressable role="button" aria-label="Close the sections" onPress={onClose} style={styles.beside} />
        <ScrollView style={styles.drawer} contentContainerStyle={{ paddingTop: top, paddingBottom: bottom }}>
          <Subtitle size={2} bold role="heading" style={styles.entry}>
            Sections
          </Subtitle>
          {names.map((name, index) => (
            <Pressable
              key={`${index} ${name}`}
              role="button"
              onPress={() => onBreadcrumbPress(breadcrumbs.length - index)}
              style={styles.entry}
            >
              <Body size={2} style={styles.name}>
                {name}
              </Body>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', backgroundColor: '#00000080' },
  beside: { flex: 1 },
  drawer: { flexGrow: 0, width: '75%', backgroundColor: colors.white },
  entry: {
    minHeight: 48,
    justifyContent: 'center',
    padding: 16,
    borderBottomWidth: 1,
    borderColor: colors.gray2,
  },
  name: { paddingLeft: 8 },
});
