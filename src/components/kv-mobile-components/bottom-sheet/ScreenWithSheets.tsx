import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useId,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { useNotificationInset } from '@/design-system/notification/notificationInsets';
import { useRestoreFocus } from '@/platform/screen-reader';
import { useIsOnTop } from './useIsOnTop';

interface OpenSheets {
  /** The id of the sheet that was opened last. */
  top?: string;
  /** Registers an open sheet. Returns a function to unregister it. */
  registerSheet: (id: string) => () => void;
}

const OpenSheetsContext = createContext<OpenSheets | undefined>(undefined);

/** Registers an open sheet with its screen. Returns whether it is the top one. */
export function useIsTopSheet(isOpen: boolean): boolean {
  const sheets = useContext(OpenSheetsContext);
  if (!sheets) throw new Error('A sheet belongs to the `sheets` of a `ScreenWithSheets`.');
  const { top, registerSheet } = sheets;
  const id = useId();
  const isOnTop = useIsOnTop();
  useNotificationInset(isOpen && isOnTop ? Infinity : 0);
  useLayoutEffect(() => (isOpen ? registerSheet(id) : undefined), [isOpen, registerSheet, id]);
  return top === id;
}

interface ScreenWithSheetsProps {
  sheets: ReactNode;
  children: ReactNode;
}

/**
 * A screen and its sheets. While a sheet is open, screen readers can't reach the content behind it. Android has no
 * modal views inside a screen, so this component hides the content itself.
 */
export function ScreenWithSheets({ sheets, children }: ScreenWithSheetsProps) {
  const [open, setOpen] = useState<string[]>([]);
  const registerSheet = useCallback((id: string) => {
    setOpen((others) => [...others, id]);
    return () => setOpen((all) => all.filter((other) => other !== id));
  }, []);
  useRestoreFocus(open.length > 0);
  const context = useMemo(() => ({ top: open.at(-1), registerSheet }), [open, registerSheet]);
  return (
    <View style={styles.fill}>
      {/* Without `collapsable={false}`, Android re-attaches the whole screen each time it is hidden or shown. */}
      <View collapsable={false} aria-hidden={open.length > 0} style={styles.fill}>
        {children}
      </View>
      <OpenSheetsContext value={context}>{sheets}</OpenSheetsContext>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
