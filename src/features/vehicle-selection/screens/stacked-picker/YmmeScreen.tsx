import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components';
import ErrorsBox from '@/components/kv-mobile-components/errors/ErrorsBox';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Body } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import { arrowKeys } from '@/platform/arrow-keys';
import type { YmmeStep } from '../../api/identificationApi';
import { ChoiceRow } from '../../components/picker/ChoiceRow';
import { FloatingContainer } from '../../components/picker/FloatingContainer';
import { scanVinInstead } from '../../components/picker/scanVinInstead';
import { useHideOnScroll, VIN_BUTTON_DISTANCE_FROM_BOTTOM } from '../../components/picker/useHideOnScroll';
import type { YmmeSectionItem } from '../../state/ymmeRecords';
import type { YmmeNavigation } from '../../state/ymmeRoutes';
import { useYmmeStep, type YmmeStepProps } from './useYmmeStep';
import { prepareSectionData } from './ymmeChoices';

interface SelectionButtonProps {
  type: YmmeStep;
  itemDetails: YmmeSectionItem;
  disabled: boolean;
  onButtonPress: (choice: YmmeNavigation) => void;
}

export const SelectionButton = ({ type, itemDetails, disabled, onButtonPress }: SelectionButtonProps) => (
  <ChoiceRow disabled={disabled} onPress={() => onButtonPress(prepareSectionData(type, itemDetails))}>
    <Body size={1}>{itemDetails.title}</Body>
  </ChoiceRow>
);

const SPACE_FOR_BUTTON = VIN_BUTTON_DISTANCE_FROM_BOTTOM + 72;

/** One step of the older picker. */
export function YmmeScreen(props: YmmeStepProps) {
  const { step, groups, errors, hasFailed, refresh, isSaving, choose } = useYmmeStep(props);
  const vinButton = useHideOnScroll(true);
  const { bottom } = useSafeAreaInsets();
  const items = groups.flatMap(({ data }) => data);

  return (
    <View style={styles.screen}>
      {groups.length > 0 && (
        <FlatList
          role="menu"
          {...arrowKeys('menuitem')}
          data={items}
          keyExtractor={({ id, title }, index) => `${id || title} ${index}`}
          renderItem={({ item }) => (
            <SelectionButton
              type={step}
              itemDetails={item}
              disabled={step === 'Engine' && items.length === 1}
              onButtonPress={choose}
            />
          )}
          ListHeaderComponent={<ErrorsBox errors={errors} />}
          initialNumToRender={16}
          scrollEventThrottle={32}
          onScroll={vinButton.onScroll}
          contentContainerStyle={{ paddingBottom: bottom + (step === 'Year' ? SPACE_FOR_BUTTON : 0) }}
        />
      )}
      {hasFailed && <ErrorStateView onRetry={refresh} />}
      <Loading isLoading={(groups.length === 0 && !hasFailed) || isSaving} style={styles.cover} />
      {step === 'Year' && (
        <FloatingContainer
          isVisible={vinButton.isVisible}
          distanceFromBottom={bottom + VIN_BUTTON_DISTANCE_FROM_BOTTOM}
          slideBy={bottom + 120}
          duration={400}
        >
          <Button
            size="large"
            onPress={() => scanVinInstead(props.navigation)}
            attributes={{ accessibilityLabel: 'Scan Your Vin', accessibilityRole: 'button' }}
          >
            Scan Your VIN
          </Button>
        </FloatingContainer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // In a browser, the stack's card would grow with a long list and not scroll.
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  // Keeps the button above the loader, so that the customer can scan the VIN while the years load.
  cover: { elevation: 0 },
});
