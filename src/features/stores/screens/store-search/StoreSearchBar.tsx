/*
 * Draws a search field with one button at its end, which either clears the text or searches near
 * the phone. `useSearchBar` holds the text, the focus and the error, and this component passes the
 * field's events to it. The button's mode and the error go through `useValueAfterPress` before
 * they reach the layout, so the layout doesn't shift under a finger.
 */
import { StyleSheet, TextInput, TouchableOpacity, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useFittingFontScale } from '@/components/kv-mobile-components/hooks/useFittingFontScale';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { Caption } from '@/components/kv-mobile-components/typography';
import { useSpokenAlert } from '@/design-system/accessibility/useSpokenAlert';
import { useValueAfterPress } from '@/platform/press';
import { type StoreSearchBarProps, useSearchBar } from './useSearchBar';

/** Searches for stores near a typed place or near the phone. */
export function StoreSearchBar(props: StoreSearchBarProps) {
  const bar = useSearchBar(props);
  // A location search may have to wait for the customer's permission and the phone's position, so
  // its presses go through `locate`, while clearing acts directly.
  const [locate] = useOneAtATime();
  // 16 is the font size in `styles.input`, and the two must stay equal for the placeholder to be
  // measured correctly. The limit applies only while the field is empty: typed text can scroll
  // inside the field, but a placeholder that is too wide would be cut off.
  const { maxFontScale, onLayout } = useFittingFontScale(bar.placeholder, 16);
  // A press on a button first moves the focus out of the field, and must not swap the button before the press ends.
  const isClearMode = useValueAfterPress(bar.isClearMode);
  // The error adds a line below the box and moves what follows. The same delayed value is shown
  // and spoken, so both happen together.
  const error = useValueAfterPress(bar.error);
  useSpokenAlert(error);
  // Submitting passes on the text from the event itself, so the search gets what the field held at
  // that moment, even if the state hasn't caught up.
  return (
    <View>
      <View style={[styles.box, bar.isFocused && styles.focusedBox]}>
        <SharedIcon icon={KVIconList.searchAndroid} size={24} color={colors.gray5} />
        <TextInput
          ref={bar.input}
          testID="search-bar-input"
          aria-label="Enter City, State or Zip Code"
          value={bar.text}
          placeholder={bar.placeholder}
          placeholderTextColor={colors.gray4}
          maxFontSizeMultiplier={bar.text ? undefined : maxFontScale}
          onLayout={onLayout}
          returnKeyType="search"
          autoCorrect={false}
          onChangeText={bar.setText}
          onSubmitEditing={({ nativeEvent }) => bar.submit(nativeEvent.text)}
          onFocus={bar.onFocus}
          onBlur={bar.onBlur}
          style={styles.input}
        />
        {isClearMode ? (
          <TouchableOpacity
            testID="android-clear-button"
            accessibilityRole="button"
            aria-label="Clear"
            onPress={bar.clear}
            style={styles.button}
          >
            <SharedIcon icon={KVIconList.closeFilled} size={24} color={colors.gray5} />
          </TouchableOpacity>
        ) : (
          <TouchableOpacity
            testID="search-location-button"
            accessibilityRole="button"
            aria-label="Use My Location"
            onPress={() => void locate(bar.searchByLocation)}
            style={styles.button}
          >
            <SharedIcon icon={KVIconList.myLocation} size={24} color={colors.orange2} />
          </TouchableOpacity>
        )}
      </View>
      {!!error && (
        <Caption role="alert" color={colors.stateRed} style={styles.error}>
          {error}
        </Caption>
      )}
    </View>
  );
}

/**
 * The box is 48 high and its two borders take 1 each, which leaves the 46 used for the field and
 * the button. The border is there without focus, too, in the background's color, so gaining focus
 * changes only a color and moves nothing. `minWidth: 0` lets the field shrink in a browser, where
 * an input has a width of its own.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingLeft: 12,
    borderWidth: 1,
    borderColor: colors.gray1,
    borderRadius: 4,
    backgroundColor: colors.gray1,
  },
  focusedBox: { borderColor: colors.gray5 },
  // Removes the browser's focus outline inside the box.
  input: {
    flex: 1,
    minWidth: 0,
    height: 46,
    // Android's default padding cuts off large letters.
    paddingVertical: 0,
    paddingHorizontal: 8,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: 16,
    color: colors.black,
  },
  button: { alignItems: 'center', justifyContent: 'center', width: 46, height: 46 },
  error: { marginTop: 4, marginLeft: 12 },
});
