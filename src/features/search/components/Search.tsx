/*
 * Renders the row in which a search is typed: a back button, the text field and, while there is
 * text, a clear button. The text belongs to the parent, which receives each change and must pass
 * it back as searchText. The row itself holds only a ref to the field, which it needs to bring the
 * keyboard back after clearing.
 */
import { useNavigation } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import { Keyboard, StyleSheet, TextInput, View, type ViewProps } from 'react-native';
import { colors, KVIconList } from '@/components/kv-mobile-components';
import { useFittingFontScale } from '@/components/kv-mobile-components/hooks/useFittingFontScale';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { openKeyboard } from '@/platform/keyboard';

interface SearchProps extends Pick<ViewProps, 'style'> {
  /**
   * The field is controlled, so typed letters do not stay unless the parent stores them.
   */
  searchText: string;
  onChangeSearchText: (text: string) => void;
  /** Called with the current text of the field, which may be newer than the text of the last `onChangeSearchText`. */
  onSubmitEditing: (text: string) => void;
  placeholderText?: string;
  /**
   * On by default, so the field takes the focus as soon as it is mounted.
   */
  autoFocus?: boolean;
  /** A long placeholder needs smaller letters on a narrow phone. */
  fontSize?: number;
  /**
   * Links the field to the InputAccessoryView with the same nativeID, which exists on iOS.
   */
  inputAccessoryViewID?: string;
  /**
   * Pass one to control the focus from outside. Otherwise the field uses its own.
   */
  ref?: RefObject<TextInput | null>;
}

/** The search field, with a back button. */
export function Search({
  searchText,
  onChangeSearchText,
  onSubmitEditing,
  placeholderText = 'Find Parts and Products',
  autoFocus = true,
  fontSize = 16,
  inputAccessoryViewID,
  style,
  ref,
}: SearchProps) {
  const navigation = useNavigation();
  const ownRef = useRef<TextInput>(null);
  // The clear button works through this one ref, whether or not the parent gave its own.
  const field = ref ?? ownRef;
  // Measured for the placeholder, so the limit is applied only while the field is empty. Typed
  // text may scale freely, because it can scroll within the field.
  const { maxFontScale, onLayout } = useFittingFontScale(placeholderText, fontSize);
  return (
    <View style={[styles.row, style]}>
      <HeaderIcon
        icon={KVIconList.arrowBackAndroid}
        size={24}
        aria-label="Go back"
        style={styles.button}
        onPress={() => {
          Keyboard.dismiss();
          // The screen may be the first in its stack, and then there is nothing to go back to.
          if (navigation.canGoBack()) navigation.goBack();
        }}
      />
      <TextInput
        ref={field}
        value={searchText}
        onChangeText={onChangeSearchText}
        onSubmitEditing={({ nativeEvent }) => onSubmitEditing(nativeEvent.text)}
        placeholder={placeholderText}
        placeholderTextColor={colors.gray5}
        maxFontSizeMultiplier={searchText ? undefined : maxFontScale}
        onLayout={onLayout}
        aria-label="Text input field"
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus={autoFocus}
        returnKeyType="search"
        inputAccessoryViewID={inputAccessoryViewID}
        style={[styles.field, { fontSize }]}
      />
      {searchText !== '' && (
        <HeaderIcon
          icon={KVIconList.closeAndroid}
          size={20}
          color={colors.gray5}
          aria-label="Clear search bar text"
          style={styles.button}
          onPress={() => {
            // Goes through the same callback as typing, so the parent needs no separate case for
            // clearing. The button disappears once the parent passes back the empty text.
            onChangeSearchText('');
            // Lets the customer type a new term at once, without pressing the field first.
            openKeyboard(field.current);
          }}
        />
      )}
    </View>
  );
}

/**
 * The field takes the width that the buttons leave, and minWidth 0 lets it become narrower than
 * its content. Both buttons replace the padding of HeaderIcon by a fixed size of 44 by 45, which
 * fills the height of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 45,
    borderRadius: 6,
    backgroundColor: colors.gray1,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 45,
    paddingVertical: 0,
    paddingHorizontal: 0,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    paddingRight: 8,
    color: colors.black,
    outlineWidth: 0,
  },
});
