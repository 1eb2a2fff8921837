import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import { useDebouncedState } from '@/components/kv-mobile-components/hooks/useDebouncedState';
import type { RootRoutes } from '@/navigation/routes';
import { useBackListener } from '@/platform/back/useBackListener';
import { useHiddenOnScroll } from '../../components/picker/useHiddenOnScroll';
import { EMPTY_SECTION_LIST, type YmmeModel } from '../../state/ymmeRecords';
import { YmmeNavigationHeader } from './header/YmmeNavigationHeader';
import type { SectionTitle } from './state/sections';
import { useYMME } from './state/useYMME';
import { useYMMEConfig } from './state/useYMMEConfig';
import { findItems } from './state/ymmeChoices';

/** What the customer types, and the filter, which waits until they pause or finish. Neither counts in another section. */
export function useSearch(section: SectionTitle) {
  const [typed, settled, setTyped] = useDebouncedState({ section, text: '' });
  const [finished, setFinished] = useState(typed);
  const textOf = (search: typeof typed) => (search.section === section ? search.text : '');
  return {
    searchText: textOf(typed),
    filterText: textOf(finished === typed ? typed : settled),
    setSearchText: useCallback((text: string) => setTyped({ section, text }), [section, setTyped]),
    finishSearch: () => setFinished(typed),
  };
}

export type YmmeScreenProps = StackScreenProps<RootRoutes, 'YMMEAcesModal'>;

/** The picker's state with the search, the header and the back button around it. */
export function useYmmeScreen({ navigation }: YmmeScreenProps) {
  const ymme = useYMME({ navigation });
  const { currentSection, currentYmmeModel, vehicleType, setModel, data = EMPTY_SECTION_LIST } = ymme;
  const { ymmeSections, isSectionOptional } = useYMMEConfig({ vehicleType });
  const { searchText, filterText, setSearchText, finishSearch } = useSearch(currentSection);
  const vinButton = useHiddenOnScroll(false);
  const { show: showVinButton } = vinButton;
  // Keyboards add a blank to the word that they suggest.
  const groups = useMemo(() => findItems(data, filterText), [data, filterText]);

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
    // One that was chosen before is given up again.
    skip: () => choose({ ...currentYmmeModel, subModel: undefined, subModelId: undefined }),
    isOptional: isSectionOptional(currentSection),
  };
}
