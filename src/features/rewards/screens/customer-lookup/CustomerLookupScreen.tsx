import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { ModalStatusBar } from '@/components/kv-mobile-components/modal/ModalStatusBar';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { StickyBottom } from '@/components/kv-mobile-components/modal/StickyBottom';
import { Button } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { leaveScreen } from '@/navigation/leaveScreen';
import { useBackListener } from '@/platform/back/useBackListener';
import { KeyboardAwareScrollView, useKeyboardHeight } from '@/platform/keyboard';
import { CustomerMatches } from '../../components/customer-matches/CustomerMatches';
import { RewardsManualInput } from '../../components/RewardsManualInput';
import { canSearch, LookupForm } from './LookupForm';
import { LookupOrEnterManuallyTabs } from './LookupOrEnterManuallyTabs';
import { type CustomerLookupTab, emptyForm, hasResults } from './lookupState';
import { ModalHeader } from './ModalHeader';
import { useCustomerLookup } from './useCustomerLookup';
import { useIdEntry } from './useIdEntry';

interface StepAction extends Pick<ComponentProps<typeof Button>, 'loading' | 'disabled' | 'onPress'> {
  label: string;
  /** For screen readers. */
  name: string;
}

/** Lets a guest at checkout add their rewards account to the order, by a search or by its id. */
export function CustomerLookupScreen({
  route,
  navigation,
}: StackScreenProps<RootRoutes, 'CustomerLookupModal'>) {
  const { onSelectLookupMatch, onEnterManualRewardsId } = route.params;
  const lookup = useCustomerLookup();
  const { state, selected } = lookup;
  const [form, setForm] = useState(emptyForm);
  const [panelHeight, setPanelHeight] = useState(0);
  const isKeyboardShown = useKeyboardHeight() > 0;
  const showsResults = hasResults(state);

  const handleBack = () => {
    if (!showsResults) return navigation.goBack();
    lookup.cleanupSearchResults();
    lookup.setState('LOOKUP_FORM');
  };
  useBackListener(handleBack, useIsFocused());

  const closeThen = (callback: () => void) =>
    leaveScreen(navigation, () => {
      navigation.goBack();
      callback();
    });
  const idEntry = useIdEntry((id) => closeThen(() => onEnterManualRewardsId(id)));

  const search = () => {
    if (canSearch(form) && !lookup.isSearching && !idEntry.isChecking) void lookup.onSearchSubmit(form);
  };
  const chooseAccount = () => {
    if (!selected || !navigation.isFocused()) return;
    lookup.reportChoice();
    closeThen(() => onSelectLookupMatch(selected));
  };

  const selectTab = (next: CustomerLookupTab) => {
    // The answer of a search still in flight would switch back to the search tab.
    lookup.cleanupSearchResults();
    lookup.setState(next === 'LOOKUP' ? 'LOOKUP_FORM' : 'MANUAL_INPUT');
    if (next === 'LOOKUP') idEntry.clearProblem();
  };

  const isManual = state === 'MANUAL_INPUT';

  /** The label and action of the button at the bottom. */
  function getAction(): StepAction {
    if (showsResults)
      return {
        label: 'USE THIS ACCOUNT',
        name: 'use-this-account-button',
        disabled: !selected,
        onPress: chooseAccount,
      };
    if (isManual)
      return {
        label: 'APPLY',
        name: 'Apply Button',
        loading: idEntry.isChecking,
        onPress: () => void idEntry.apply(),
      };
    return {
      label: 'Search',
      name: 'search-button',
      loading: lookup.isSearching,
      disabled: !canSearch(form),
      onPress: search,
    };
  }
  const { label, name, ...action } = getAction();

  return (
    <View style={styles.screen}>
      <ModalStatusBar />
      <ModalToolbar onBack={showsResults ? handleBack : undefined} onClose={navigation.goBack} />
      {showsResults ? (
        <View style={[styles.results, { paddingBottom: panelHeight }]}>
          <ModalHeader hasResults />
          <CustomerMatches
            displayedCustomerMatches={lookup.matches}
            selectedCustomerMatch={selected}
            onSelectCustomerMatch={lookup.select}
            totalMatchCount={lookup.totalCount}
            fetchMoreMatches={lookup.fetchMoreMatches}
            isFetchingMore={lookup.isSearching}
          />
        </View>
      ) : (
        <KeyboardAwareScrollView
          bottomOffset={165}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingBottom: isKeyboardShown ? 16 : panelHeight + 16 }]}
        >
          <ModalHeader hasResults={false} />
          <LookupOrEnterManuallyTabs selected={isManual ? 'MANUAL_INPUT' : 'LOOKUP'} onSelect={selectTab} />
          {isManual ? (
            <RewardsManualInput
              isEditable
              inputCaption="Enter your 16-digit ID:"
              useErrorTile
              showApplyButton={false}
              submitFromKeyboard
              {...idEntry.inputProps}
            />
          ) : (
            <LookupForm state={state} values={form} onChange={setForm} onSubmit={search} />
          )}
        </KeyboardAwareScrollView>
      )}
      <StickyBottom wrapperOnLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}>
        <Button {...action} size="large" attributes={{ accessibilityLabel: name }}>
          {label}
        </Button>
      </StickyBottom>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  results: { flex: 1, paddingHorizontal: 16 },
  content: { paddingHorizontal: 16 },
});
