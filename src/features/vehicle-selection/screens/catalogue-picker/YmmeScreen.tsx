import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { useIsShortWindowWithoutKeyboard } from '@/components/kv-mobile-components/hooks/useIsShortWindow';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { VIN_BUTTON_DISTANCE_FROM_BOTTOM } from '../../components/picker/useHideOnScroll';
import { ADD_VEHICLE_CARD_HEIGHT, AddVehicleCard } from './AddVehicleCard';
import { SearchBar } from './SearchBar';
import { SectionChoices } from './SectionChoices';
import { decapitalize } from './state/ymmeChoices';
import { useYmmeScreen, type YmmeScreenProps } from './useYmmeScreen';
import { VinButton } from './VinButton';

export const LoadingIndicator = () => (
  <View style={styles.fill}>
    <Loading isLoading />
  </View>
);

/** From this window height on, the list has enough room beside the card and the floating button. */
const MIN_HEIGHT_FOR_BOTH = 800;

/** The newer picker: asks for the vehicle step by step, with choices from the vehicle catalogue. */
export function YmmeScreen(props: YmmeScreenProps) {
  const { navigation } = props;
  const ymme = useYmmeScreen(props);
  const { height } = useWindowDimensions();
  const isShort = useIsShortWindowWithoutKeyboard();
  const { bottom } = useSafeAreaInsets();
  const [measured, setMeasured] = useState(ADD_VEHICLE_CARD_HEIGHT);
  const { currentSection, currentYmmeModel, isOptional, vinButton } = ymme;

  if (ymme.addVehicleError)
    return <ErrorStateView onRetry={ymme.resetAddVehicleError} style={styles.screen} />;
  if (ymme.isFetching) return <LoadingIndicator />;
  if (ymme.sectionDataError)
    return <ErrorStateView onRetry={() => void ymme.refetchSectionData()} style={styles.screen} />;

  const isComplete = currentSection === 'Engine' && !!currentYmmeModel.engineId;
  const hasCard = isOptional || isComplete;
  const cardHeight = hasCard ? measured : 0;

  return (
    <View style={styles.screen}>
      {/* In a short window, the choices need the room. Next to the card there are only a few of them anyway. */}
      {!(isShort && hasCard) && (
        <SearchBar
          placeholder={`Search ${currentSection}`}
          searchQuery={ymme.searchText}
          onSearchQueryChange={ymme.setSearchText}
          onFinish={ymme.finishSearch}
          onFocus={vinButton.hide}
          onBlur={vinButton.show}
        />
      )}
      <SectionChoices
        section={currentSection}
        groups={ymme.groups}
        selectedTitle={currentYmmeModel[decapitalize(currentSection)]}
        onSelect={ymme.choose}
        onScroll={vinButton.onScroll}
        onEndReached={vinButton.show}
        freeSpace={60 + (cardHeight || bottom + VIN_BUTTON_DISTANCE_FROM_BOTTOM)}
      />
      <VinButton
        navigation={navigation}
        // In a short window, the button would cover the choices. The card has a link to the scanner, too.
        isVisible={vinButton.isVisible && (!hasCard || height >= MIN_HEIGHT_FOR_BOTH)}
        distanceFromBottom={VIN_BUTTON_DISTANCE_FROM_BOTTOM + (cardHeight || bottom)}
      />
      {hasCard && (
        <AddVehicleCard
          currentSection={currentSection}
          currentYmmeModel={currentYmmeModel}
          vehicleType={ymme.vehicleType}
          navigation={navigation}
          shouldShowSkipButton={isOptional && currentSection !== 'Engine'}
          onSkip={ymme.skip}
          onAddVehicle={() => void ymme.saveNewYmme()}
          isDisabled={ymme.savingNewYmme}
          onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.height)}
        />
      )}
      {/* Covers the choices while the vehicle is being saved. */}
      <Loading isLoading={ymme.savingNewYmme} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  // In a browser, the stack's card would grow with a long list and not scroll.
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
});
