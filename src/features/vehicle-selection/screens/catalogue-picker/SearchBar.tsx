import { StyleSheet, TextInput } from 'react-native';
import { SlideInRight, SlideOutLeft } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';
import { Icon, Search } from '@/design-system';
import { TransitionView } from './TransitionView';

export const SEARCH_BAR_HEIGHT = 45;

interface SearchBarProps {
  placeholder: string;
  searchQuery: string;
  onSearchQueryChange: (text: string) => void;
  /** Called for the Tab key, which moves the focus to the list. The list must be filtered by then. */
  onFinish: () => void;
  onFocus: () => void;
  onBlur: () => void;
}

export const SearchBar = ({
  placeholder,
  searchQuery,
  onSearchQueryChange,
  onFinish,
  onFocus,
  onBlur,
}: SearchBarProps) => (
  <TransitionView entering={SlideInRight} exiting={SlideOutLeft} style={styles.row}>
    <Icon svg={Search} size={8} color="on-secondary" />
    <TextInput
      accessibilityRole="search"
      aria-label={placeholder}
      placeholder={placeholder}
      placeholderTextColor={colors.gray4}
      value={searchQuery}
      onChangeText={onSearchQueryChange}
      onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Tab' && onFinish()}
      onFocus={onFocus}
      onBlur={onBlur}
      autoCorrect={false}
      returnKeyType="search"
      hitSlop={{ top: 20, bottom: 20, left: 50, right: 20 }}
      style={styles.input}
    />
  </TransitionView>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SEARCH_BAR_HEIGHT,
    margin: 16,
    marginBottom: 8,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: colors.gray1,
  },
  input: {
    flex: 1,
    height: '100%',
    marginLeft: 4,
    paddingVertical: 0,
    fontSize: 16,
    color: colors.black,
    outlineStyle: 'solid',
    outlineColor: colors.transparent,
  },
});
