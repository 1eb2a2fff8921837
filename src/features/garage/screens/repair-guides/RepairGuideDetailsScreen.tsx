import type { StackScreenProps } from '@react-navigation/stack';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';
import { RepairGuideText } from '../../components/repair/RepairGuideText';
import type { GarageRoutes } from '../../state/garageRoutes';
import { RepairGuideDrawerContent } from './RepairGuideDrawerContent';

const HamburgerButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" aria-label="Sections" onPress={onPress} style={styles.button}>
    <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
      <Path
        fill={colors.orange2}
        d="M3 5h3v3H3zM8 5.5h13v2H8zM3 10.5h3v3H3zM8 11h13v2H8zM3 16h3v3H3zM8 16.5h13v2H8z"
      />
    </Svg>
  </TouchableOpacity>
);

/** A page of the repair guides, with a menu of the levels above it. */
export function RepairGuideDetailsScreen({
  navigation,
  route,
}: StackScreenProps<GarageRoutes, 'RepairGuideDrawer'>) {
  const { html, breadcrumbs } = route.params;
  const [isOpen, setIsOpen] = useState(false);
  useLayoutEffect(
    () => navigation.setOptions({ headerRight: () => <HamburgerButton onPress={() => setIsOpen(true)} /> }),
    [navigation],
  );

  return (
    <View style={styles.screen}>
      <RepairGuideText html={html} title={breadcrumbs.at(-1)?.name ?? ''} />
      {isOpen && (
        <RepairGuideDrawerContent
          breadcrumbs={breadcrumbs}
          onClose={() => setIsOpen(false)}
          onBreadcrumbPress={(levels) => {
            setIsOpen(false);
            if (levels > 0) navigation.pop(levels);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  button: { width: 56, height: 44, alignItems: 'center', justifyContent: 'center' },
});
