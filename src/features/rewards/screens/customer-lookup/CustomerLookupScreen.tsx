import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { ModalStatusBar } from '@/components/kv-mobile-components/modal/ModalStatusBar';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { StickyBottom } from '@/components/kv-mobile-components/modal/StickyBottom';
import { Button } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { whenFocused } from '@/navigation/whenFocused';
import { useBackListener } from '@/platform/back';
import { KeyboardAwareScrollView, useKeyboardHeight } from '@/platform/keyboard';
import { type RewardsIdProblem, validateRewardsId } from '../../api/validateRewardsId';
import { CustomerMatches } from '../../components/customer-matches/CustomerMatches';
import { RewardsManualInput } from '../../components/rewards-id-entry/RewardsManualInput';
import { canSearch, LookupForm } from './LookupForm';
import { LookupOrEnterManuallyTabs } from './LookupOrEnterManuallyTabs';
import { type CustomerLookupTab, emptyForm, hasResults } from './lookupState';
import { ModalHeader } from './ModalHeader';
import { useCustomerLookup } from './useCustomerLookup';

/** Lets a guest at checkout put their rewards account on the order: looked up, or by its id. */
export function CustomerLookupScreen({
  route,
  navigation,
}: StackScreenProps<RootRoutes, 'CustomerLookupModal'>) {
  const { onSelectLookupMatch, onEnterManualRewardsId } = route.params;
  const lookup = useCustomerLookup();
  const { state, selected } = lookup;
  const [form, setForm] = useState(emptyForm);
  const [rewardsId, setRewardsId] = useState('');
  const [problem, setProblem] = useState<RewardsIdProblem>();
  const [isChecking, setIsChecking] = useState(false);
  const [panelHeight, setPanelHeight] = useState(0);
  const isKeyboardShown = useKeyboardHeight() > 0;
  const [runOne] = useOneAtATime();
  const showsResults = hasResults(state);

  const handleBack = () => {
    if (!showsResults) return navigation.goBack();
    lookup.cleanupSearchResults();
    lookup.setState('LOOKUP_FORM');
  };
  useBackListener(() => {
    handleBack();
    return true;
  }, useIsFocused());

  const handBack = (tell: () => void) =>
    whenFocused(navigation, () => {
      navigation.goBack();
      tell();
    });

  const search = () => {
    if (canSearch(form)) void runOne(() => lookup.onSearchSubmit(form));
  };
  const applyId = () =>
    runOne(async () => {
      Keyboard.dismiss();
      setIsChecking(true);
      const found = await validateRewardsId(rewardsId);
      setIsChecking(false);
      setProblem(found);
      if (!found) handBack(() => onEnterManualRewardsId(rewardsId));
    });
  const chooseAccount = () => {
    if (!selected || !navigation.isFocused()) return;
    lookup.reportChoice();
    handBack(() => onSelectLookupMatch(selected));
  };

  const selectTab = (next: CustomerLookupTab) => {
    lookup.setState(next === 'LOOKUP' ? 'LOOKUP_FORM' : 'MANUAL_INPUT');
    if (next === 'LOOKUP') setProblem(undefined);
  };

  const actions = {
    results: (
      <Button
        size="large"
        disabled={!selected}
        onPress={chooseAccount}
        attributes={{ accessibilityLabel: 'use-this-account-button' }}
      >
        USE THIS ACCOUNT
      </Button>
    ),
    manual: (
      <Button
        size="large"
        loading={isChecking}
        onPress={() => void applyId()}
        attributes={{ accessibilityLabel: 'Apply Button' }}
      >
        APPLY
      </Button>
    ),
    form: (
      <Button
        size="large"
        loading={lookup.isSearching}
        disabled={!canSearch(form)}
        onPress={search}
        attributes={{ accessibilityLabel: 'search-button' }}
      >
        Search
      </Button>
    ),
  };
  const isManual = state === 'MANUAL_INPUT';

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
              rewardsInitialValue={rewardsId}
              onChangeRewardsId={setRewardsId}
              errorState={problem}
              setIsLoading={setIsChecking}
              onApply={(id) => handBack(() => onEnterManualRewardsId(id))}
            />
          ) : (
            <LookupForm state={state} values={form} onChange={setForm} onSubmit={search} />
          )}
        </KeyboardAwareScrollView>
      )}
      <StickyBottom wrapperOnLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}>
        {showsResults ? actions.results : isManual ? actions.manual : actions.form}
      </StickyBottom>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  results: { flex: 1, paddingHorizontal: 16 },
  content: { paddingHorizontal: 16 },
});
