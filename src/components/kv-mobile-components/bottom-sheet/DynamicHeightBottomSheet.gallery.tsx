/*
 * Shows the sheet in three named examples, each a small page with a button that opens it. `Screen`
 * holds the sheet's ref, so a press goes through `expand` on the handle, and the page adds a word
 * to its log each time `onClose` is called. `Growing` changes its own height while the sheet is
 * open. `Form` fills the sheet with text fields and shows the state that the sheet passes down by
 * context.
 */
import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Button } from '@/design-system/button/Button';
import { Orvex } from '@/design-system/orvex/Orvex';
import { colors } from '../colors/colors';
import { useDynamicHeightBottomSheet } from './BottomSheetContext';
import { ScreenWithSheets } from './ScreenWithSheets';
import { DynamicHeightBottomSheet, type DynamicHeightBottomSheetHandle } from './DynamicHeightBottomSheet';

/**
 * `Screen` creates the ref itself, so an example can't pass one.
 */
type Props = Omit<ComponentProps<typeof DynamicHeightBottomSheet>, 'ref'>;

/**
 * `sheetProps` are spread after `onClose`, so an example that passes its own `onClose` replaces
 * the log.
 */
function Screen({ button, children, ...sheetProps }: Props & { button: string }) {
  const sheet = useRef<DynamicHeightBottomSheetHandle>(null);
  const [log, setLog] = useState('');
  const { height } = useWindowDimensions();
  return (
    <GestureHandlerRootView style={[styles.screen, { height }]}>
      <Orvex>
        <ScreenWithSheets
          sheets={
            <DynamicHeightBottomSheet
              ref={sheet}
              onClose={() => setLog((before) => `${before} closed`)}
              {...sheetProps}
            >
              {children}
            </DynamicHeightBottomSheet>
          }
        >
          <View style={styles.page}>
            <Button onPress={() => sheet.current?.expand()}>{button}</Button>
            <Text>{log}</Text>
          </View>
        </ScreenWithSheets>
      </Orvex>
    </GestureHandlerRootView>
  );
}

const Line = ({ children }: { children: ReactNode }) => <Text style={styles.line}>{children}</Text>;

/**
 * From 2 lines, More gives 6, then 10. Fewer takes 4 away but stops at 1, so 2 becomes 1, and More
 * then gives 5.
 */
function Growing() {
  const [lines, setLines] = useState(2);
  return (
    <View style={styles.content}>
      {Array.from({ length: lines }, (_, index) => (
        <Line key={index}>Battery terminal {index + 1}</Line>
      ))}
      <View style={styles.row}>
        <Button onPress={() => setLines(lines + 4)}>More</Button>
        <Button variant="secondary" onPress={() => setLines(Math.max(lines - 4, 1))}>
          Fewer
        </Button>
      </View>
    </View>
  );
}

/**
 * Reads the sheet's context, so it is rendered as a child of the sheet and not beside it.
 */
function Form() {
  const { bottomSheetDidClose } = useDynamicHeightBottomSheet();
  return (
    <View style={styles.content}>
      <Text>{bottomSheetDidClose ? 'Forgotten' : 'Being filled in'}</Text>
      {['First Name', 'Last Name', 'Phone', 'Email', 'Address 1', 'City', 'ZIP Code'].map((label) => (
        <TextInput key={label} placeholder={label} aria-label={label} style={styles.field} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, overflow: 'hidden' },
  page: { padding: 16, gap: 16 },
  content: { paddingHorizontal: 16, gap: 12 },
  line: { fontSize: 16, lineHeight: 24, color: colors.black },
  row: { flexDirection: 'row', gap: 8 },
  field: { height: 48, paddingHorizontal: 12, borderWidth: 1, borderColor: colors.gray9, borderRadius: 4 },
});

/**
 * The empty `onApply` is enough to show the footer, which only checks that there is a handler.
 * Pressing APPLY leaves the sheet open.
 */
export default {
  'grows and shrinks': (
    <Screen button="Parts" title="Parts you may need" showTitleDivider>
      <Growing />
    </Screen>
  ),
  'with a footer': (
    <Screen button="Delivery" title="Choose Your Delivery Option" onApply={() => {}}>
      <Growing />
    </Screen>
  ),
  'with a form': (
    <Screen button="Address" title="Shipping Address" applyExtraPaddingToKeyboard>
      <Form />
    </Screen>
  ),
};
