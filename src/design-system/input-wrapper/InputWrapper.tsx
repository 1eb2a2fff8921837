import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import type { ControlSize, InputVariant } from './controlStyles';
import { Label } from './Label';

/** The width of a start or end element until it is measured. */
const ASSUMED_WIDTH = 20;

type ControlPadding = Pick<ViewStyle, 'paddingLeft' | 'paddingRight'>;

export interface InputWrapperProps {
  label?: string;
  /** The position of the raised label: on the top border, or inside the box. */
  variant?: InputVariant;
  size?: ControlSize;
  disabled?: boolean;
  hasError?: boolean;
  isFocused?: boolean;
  hasValue?: boolean;
  required?: boolean;
  startElement?: ReactNode;
  endElement?: ReactNode;
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
  labelStyle?: StyleProp<ViewStyle>;
  labelAttributes?: ViewProps;
  /** Renders the control. The padding keeps its text clear of the start and end elements. */
  children: (control: { style: ControlPadding[] }) => ReactNode;
}

/** The outlined box around every field that looks like a text field. */
export function InputWrapper({
  label,
  variant = 'floating',
  size = 'large',
  disabled = false,
  hasError = false,
  isFocused = false,
  hasValue = false,
  required = false,
  startElement,
  endElement,
  style,
  attributes = {},
  labelStyle,
  labelAttributes,
  children,
}: InputWrapperProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const [startWidth, setStartWidth] = useState(ASSUMED_WIDTH);
  const [endWidth, setEndWidth] = useState(ASSUMED_WIDTH);

  const isRaised = hasValue || (isFocused && !disabled);
  const padding: ControlPadding[] = [];
  if (startElement) padding.push({ paddingLeft: theme['unit-5'] + startWidth });
  if (endElement) padding.push({ paddingRight: theme['unit-5'] + endWidth });

  return (
    <View
      testID="qz-input-wrapper"
      {...toAria(attributes)}
      aria-disabled={disabled}
      style={[
        styles.root,
        disabled && styles['--disabled'],
        hasError && styles['--has-error'],
        isFocused && styles['--focused'],
        style,
      ]}
    >
      {startElement && (
        <View
          onLayout={({ nativeEvent }: LayoutChangeEvent) => setStartWidth(nativeEvent.layout.width)}
          style={[styles.start, isFocused && styles['--start-focused']]}
        >
          {startElement}
        </View>
      )}
      <View style={styles.row}>
        {!(size === 'small' && variant === 'alt' && isRaised) && (
          <Label
            text={label}
            required={required}
            disabled={disabled}
            shifted={isRaised}
            startOffset={startElement ? startWidth + theme['unit-6'] : theme['unit-3']}
            variant={variant}
            size={size}
            style={labelStyle}
            attributes={labelAttributes}
          />
        )}
        {children({ style: padding })}
        {endElement && (
          <View
            // The end element covers the control. Presses that it doesn't handle go through to the control.
            pointerEvents="box-none"
            onLayout={({ nativeEvent }: LayoutChangeEvent) => setEndWidth(nativeEvent.layout.width)}
            style={styles.end}
          >
            {endElement}
          </View>
        )}
      </View>
    </View>
  );
}

const sheet = createStyles((theme) => ({
  // Border and padding always add up to 3, so that nothing moves when the border gets thicker.
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderColor: theme['color-400'],
    borderRadius: theme['radius-small'],
    padding: 2,
    backgroundColor: theme['color-background'],
  },
  '--disabled': { backgroundColor: theme['color-disabled'] },
  '--has-error': { borderColor: theme['color-error'] },
  '--focused': { borderWidth: 2, borderColor: theme['color-focus'], padding: 1 },
  start: { position: 'absolute', left: theme['unit-4'] },
  '--start-focused': { left: theme['unit-4'] - 1 },
  row: { flex: 1, flexDirection: 'row' },
  end: { position: 'absolute', right: theme['unit-4'], alignSelf: 'center' },
}));
