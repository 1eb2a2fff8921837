import { type RefObject, useEffect, useId, useState } from 'react';
import {
  type AccessibilityProps,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { PlatformPressable } from '@/design-system/button/PlatformPressable';
import { useValueAfterPress } from '@/platform/press';
import { colors } from '../colors/colors';
import { useFittingFontScale } from '../hooks/useFittingFontScale';
import { KVIconList } from '../icons/KVIconList';
import SharedIcon from '../icons/SharedIcon';
import { describeByHint, FieldHint } from '../text-field/FieldHint';
import { FloatingLabel } from '../text-field/FloatingLabel';
import { useLabelProgress } from '../text-field/useLabelProgress';

export interface KVPickerTextFieldProps {
  label?: string;
  value?: string;
  /** With 0 or more, the value is a selected item. Otherwise it is a placeholder. */
  index?: number;
  errorMessage?: string;
  showRequiredMark?: boolean;
  textFieldAccessibility?: AccessibilityProps & Pick<PressableProps, 'hitSlop'>;
  style?: StyleProp<ViewStyle>;
  /** Applied while the picker is open. */
  activeStyle?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  valueNumberOfLines?: number;
  /** The maximum font scale of the value, for a box that is only as wide as its value. Default: as large as fits. */
  valueMaxFontScale?: number;
  textContainerStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
  iconSize?: number;
  helperTextStyle?: StyleProp<TextStyle>;
}

interface BoxProps extends KVPickerTextFieldProps {
  isOpen: boolean;
  onPress: () => void;
  boxRef: RefObject<View | null>;
}

/** Used until the box is measured, so that its label doesn't jump. */
const USUAL_HEIGHT = 56;

/** Looks like a text field, but a press opens the picker. */
export function KVPickerTextField({
  label,
  value,
  index = -1,
  errorMessage: latestError,
  showRequiredMark,
  textFieldAccessibility,
  style,
  activeStyle,
  valueStyle,
  valueNumberOfLines = 1,
  valueMaxFontScale,
  textContainerStyle,
  iconContainerStyle,
  iconColor = colors.darkBlack,
  iconSize = 24,
  helperTextStyle,
  isOpen,
  onPress,
  boxRef,
}: BoxProps) {
  const hintId = useId();
  const errorMessage = useValueAfterPress(latestError);
  const [height, setHeight] = useState(USUAL_HEIGHT);
  const { progress, moveLabel } = useLabelProgress(value);
  useEffect(() => moveLabel(value === '' ? 0 : 1), [moveLabel, value]);
  const textStyle = [styles.value, !label && styles.valueWithoutLabel, valueStyle];
  const { maxFontScale, onLayout } = useFittingFontScale(
    value ?? '',
    StyleSheet.flatten(textStyle).fontSize!,
  );

  return (
    <>
      <View
        ref={boxRef}
        testID="selectBox"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.box, !!errorMessage && styles.wrong, style, isOpen && activeStyle]}
      >
        <PlatformPressable
          onPress={onPress}
          style={[styles.row, !label && styles.withoutLabel]}
          attributes={{
            accessibilityLabel: label,
            // On a phone, screen readers read the label instead of the text inside, so the value is added here.
            accessibilityValue: { text: value },
            ...describeByHint(hintId, errorMessage, true),
            ...textFieldAccessibility,
            testID: 'selectBoxTouchable',
            role: 'combobox',
            'aria-expanded': isOpen,
          }}
        >
          <View onLayout={onLayout} style={[styles.texts, textContainerStyle]}>
            {!!label && (
              <FloatingLabel
                testID="textLabel"
                label={label}
                showRequiredMark={showRequiredMark}
                progress={progress}
                top={height / 2 - 7}
                left={0}
                color={errorMessage ? colors.stateRed : undefined}
              />
            )}
            <Text
              testID="selectBoxText"
              numberOfLines={valueNumberOfLines}
              maxFontSizeMultiplier={valueMaxFontScale ?? maxFontScale}
              style={[{ color: index >= 0 ? colors.darkBlack : colors.gray3 }, textStyle]}
            >
              {value}
            </Text>
          </View>
          <View style={[styles.icon, iconContainerStyle]}>
            <SharedIcon icon={KVIconList.caretDownIos} size={iconSize} color={iconColor} />
          </View>
        </PlatformPressable>
      </View>
      <FieldHint id={hintId} style={[styles.error, helperTextStyle]}>
        {errorMessage}
      </FieldHint>
    </>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 4, borderColor: colors.gray9 },
  wrong: { borderColor: colors.stateRed },
  row: { flexGrow: 1, flexDirection: 'row' },
  withoutLabel: { paddingVertical: 5 },
  // Not `flex: 1`: on a phone it would override a `flexBasis` from the caller.
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: '0%', justifyContent: 'center', marginLeft: 16 },
  // Browsers select the word under the finger when another field loses the focus.
  value: { fontSize: 14, lineHeight: 16, userSelect: 'none' },
  valueWithoutLabel: { fontSize: 11, fontWeight: '500' },
  icon: { justifyContent: 'center', marginRight: 14 },
  error: {
    marginTop: 4,
    marginBottom: 20,
    marginLeft: 16,
    fontSize: 10,
    lineHeight: 16,
    color: colors.stateRed,
  },
});
