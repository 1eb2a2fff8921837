import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import { useDebouncedState } from '@/components/kv-mobile-components/hooks/useDebouncedState';
import type { RootRoutes } from '@/navigation/routes';
import { useBackListener } from '@/platform/back/useBackListener';
import { useHideOnScroll } from '../../components/picker/useHideOnScroll';
import { EMPTY_SECTION_LIST, type YmmeModel } from '../../state/ymmeRecords';
import { YmmeNavigationHeader } from './header/YmmeNavigationHeader';
import type { SectionTitle } from './state/sections';
import { useYMME } from './state/useYMME';
import { useYMMEConfig } from './state/useYMMEConfig';
import { fuzzyFilterItems } from './state/ymmeChoices';

/**
 * The search text of a section, and the debounced text that filters the list. `finishSearch` applies the text at once.
 * Both are empty in another section.
 */
export function useSearch(section: SectionTitle) {
  const [typed, debounced, setTyped] = useDebouncedState({ section, text: '' });
  const [finished, setFinished] = useState(typed);
  const textOf = (search: typeof typed) => (search.section === section ? search.text : '');
  return {
    searchText: textOf(typed),
    filterText: textOf(finished === typed ? typed : debounced),
    setSearchText: useCallback((text: string) => setTyped({ section, text }), [section, setTyped]),
    finishSearch: () => setFinished(typed),
  };
}

export type YmmeScreenProps = StackScreenProps<RootRoutes, 'YMMEAcesModal'>;

/** The picker's state together with the search, the header and the back button. */
export function useYmmeScreen({ navigation }: YmmeScreenProps) {
  const ymme = useYMME({ navigation });
  const { currentSection, currentYmmeModel, vehicleType, setModel, data = EMPTY_SECTION_LIST } = ymme;
  const { ymmeSections, isSectionOptional } = useYMMEConfig({ vehicleType });
  const { searchText, filterText, setSearchText, finishSearch } = useSearch(currentSection);
  const vinButton = useHideOnScroll(false);
  const { show: showVinButton } = vinButton;
  const groups = useMemo(() => fuzzyFilterItems(data, filterText), [data, filterText]);

  const onSectionChange = (section: SectionTitle) => {
    setSearchText('');
    ymme.setCurrentSection(section);
  };

  const showHeader = useEffectEvent(() =>
    navigation.setOptions({
      header: () => (
        <YmmeNavigationHeader
          activeSection={currentSection}
          goBack={navigation.goBack}
          onSectionChange={onSectionChange}
          currentYmmeModel={currentYmmeModel}
          vehicleType={vehicleType}
          setVehicleType={ymme.setVehicleType}
        />
      ),
    }),
  );
  useLayoutEffect(() => showHeader(), [navigation, currentSection, currentYmmeModel, vehicleType]);

  useBackListener(() => {
    const previousSection = ymmeSections[ymmeSections.indexOf(currentSection) - 1];
    if (previousSection) onSectionChange(previousSection);
    else navigation.goBack();
  }, useIsFocused());

  const choose = useCallback(
    (choice: YmmeModel) =>
      setModel(choice, () => {
        setSearchText('');
        showVinButton();
      }),
    [setModel, setSearchText, showVinButton],
  );

  return {
    ...ymme,
    groups,
    searchText,
    setSearchText,
    finishSearch,
    vinButton,
    choose,
    // Clears a sub-model that was chosen earlier.
    skip: () => choose({ ...currentYmmeModel, subModel: undefined, subModelId: undefined }),
    isOptional: isSectionOptional(currentSection),
  };
}
