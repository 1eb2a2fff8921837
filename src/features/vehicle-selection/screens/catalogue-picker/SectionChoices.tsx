import { memo } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, SectionList, StyleSheet } from 'react-native';
import { SlideInRight, SlideOutLeft } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import { arrowKeys } from '@/platform/arrow-keys';
import { useKeyboardHeight } from '@/platform/keyboard';
import type { YmmeModel, YmmeSection } from '../../state/ymmeRecords';
import { SectionHeader } from './SectionHeader';
import { SelectionButton } from './SelectionButton';
import { TransitionView } from './TransitionView';

interface SectionChoicesProps {
  section: string;
  groups: YmmeSection[];
  selectedTitle?: string;
  onSelect: (choice: YmmeModel) => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  onEndReached: () => void;
  /** The space below the last row, for the elements that float over the list. */
  freeSpace: number;
}

/** Memoized, so that typing and the floating button don't render a long list again. */
export const SectionChoices = memo(function SectionChoices({
  section,
  groups,
  selectedTitle,
  onSelect,
  onScroll,
  onEndReached,
  freeSpace,
}: SectionChoicesProps) {
  const keyboardHeight = useKeyboardHeight();
  const isEmpty = groups.every(({ data }) => data.length === 0);
  return (
    <TransitionView
      entering={SlideInRight}
      exiting={SlideOutLeft}
      style={[styles.fill, { paddingBottom: keyboardHeight }]}
    >
      <SectionList
        role="menu"
        {...arrowKeys('menuitem')}
        sections={groups}
        // Several engines may have the same id.
        keyExtractor={({ id, title }, index) => `${section} ${id || title} ${index}`}
        renderItem={({ item }) => (
          <SelectionButton
            type={section}
            itemDetails={item}
            isSelected={item.title === selectedTitle}
            disabled={false}
            onButtonPress={onSelect}
          />
        )}
        renderSectionHeader={({ section: { title } }) =>
          groups.length > 1 ? <SectionHeader title={title} /> : null
        }
        ListFooterComponent={isEmpty ? <Body style={styles.nothing}>Nothing found</Body> : null}
        stickySectionHeadersEnabled
        initialNumToRender={16}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={onScroll}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.1}
        contentContainerStyle={{ paddingBottom: freeSpace }}
        style={styles.fill}
      />
    </TransitionView>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  nothing: { padding: 24, textAlign: 'center', color: colors.gray4 },
});
