import type { StackScreenProps } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import {
  DynamicHeightBottomSheet,
  type DynamicHeightBottomSheetHandle,
} from '@/components/kv-mobile-components/bottom-sheet/DynamicHeightBottomSheet';
import { ScreenWithSheets } from '@/components/kv-mobile-components/bottom-sheet/ScreenWithSheets';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Body } from '@/components/kv-mobile-components/typography';
import { Loader } from '@/design-system';
import { RepairPicture } from '../../components/repair/RepairPicture';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import { type GarageRoutes, toVehicleParams } from '../../state/garageRoutes';
import { useComponentDetails } from './useComponentDetails';
import { useComponents } from './useComponents';

export function ComponentsLocationScreen({
  route: {
    params: { vehicle, componentsLocation },
  },
}: StackScreenProps<GarageRoutes, 'ComponentsLocation'>) {
  const { catalogVehicleId = '' } = vehicle;
  const { parts, hasFailed, fetchMore, retry } = useComponents(catalogVehicleId, componentsLocation);
  const sheet = useRef<DynamicHeightBottomSheetHandle>(null);
  const [chosenName, setChosenName] = useState('');
  const { details, showDetails } = useComponentDetails(catalogVehicleId, () => sheet.current?.close());

  return (
    <ScreenWithSheets
      sheets={
        <DynamicHeightBottomSheet ref={sheet} title={chosenName} contentContainerStyle={styles.sheet}>
          {details ? (
            <>
              <Body size={2}>{details.partDescription}</Body>
              <RepairPicture url={details.partImageURL} label={details.partName} />
            </>
          ) : (
            <Loader variant="spinner" />
          )}
        </DynamicHeightBottomSheet>
      }
    >
      <FlatList
        style={styles.screen}
        contentContainerStyle={styles.content}
        data={parts}
        keyExtractor={({ partId }, index) => `${index} ${partId}`}
        ListHeaderComponent={
          <View style={styles.header}>
            <VehicleCard {...toVehicleParams(vehicle)} />
            <Body size={2}>
              Not sure where a specific part is located on your vehicle? Select a part below and we’ll tell
              you where to find it.
            </Body>
          </View>
        }
        renderItem={({ item: { partId, partName } }) => (
          <NativeTouchable
            style={styles.part}
            attributes={{ accessibilityRole: 'button' }}
            onPress={() => {
              setChosenName(partName);
              sheet.current?.expand();
              void showDetails(partId);
            }}
          >
            <Body size={1}>{partName}</Body>
          </NativeTouchable>
        )}
        onEndReachedThreshold={0.8}
        onEndReached={() => void fetchMore()}
        ListFooterComponent={hasFailed ? <ListFailure isInset onRetry={retry} /> : null}
      />
    </ScreenWithSheets>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16, paddingBottom: 32 },
  header: { gap: 16, marginBottom: 16 },
  part: {
    minHeight: 56,
    justifyContent: 'center',
    marginBottom: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.gray8,
  },
  sheet: { minHeight: 280, paddingHorizontal: 16 },
});
