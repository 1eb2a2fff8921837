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
  /** The sheet that was opened last. */
  top?: string;
  /** Returns what notes that the sheet has closed. */
  noteOpen: (id: string) => () => void;
}

const OpenSheetsContext = createContext<OpenSheets | undefined>(undefined);

/** Tells the screen around that the sheet is open, and the sheet whether it is the top one. */
export function useIsTopSheet(isOpen: boolean): boolean {
  const sheets = useContext(OpenSheetsContext);
  if (!sheets) throw new Error('A sheet belongs to the `sheets` of a `ScreenWithSheets`.');
  const { top, noteOpen } = sheets;
  const id = useId();
  const isOnTop = useIsOnTop();
  useNotificationInset(isOpen && isOnTop ? Infinity : 0);
  useLayoutEffect(() => (isOpen ? noteOpen(id) : undefined), [isOpen, noteOpen, id]);
  return top === id;
}

interface ScreenWithSheetsProps {
  /** They open over the screen. */
  sheets: ReactNode;
  children: ReactNode;
}

/**
 * A screen and the sheets that it opens over itself. Screen readers find nothing behind an open one: Android knows no
 * modal sheet, so what lies behind has to be hidden, and a sheet can't hide its neighbours.
 */
export function ScreenWithSheets({ sheets, children }: ScreenWithSheetsProps) {
  const [open, setOpen] = useState<string[]>([]);
  const noteOpen = useCallback((id: string) => {
    setOpen((others) => [...others, id]);
    return () => setOpen((all) => all.filter((other) => other !== id));
  }, []);
  useRestoreFocus(open.length > 0);
  const context = useMemo(() => ({ top: open.at(-1), noteOpen }), [open, noteOpen]);
  return (
    <View style={styles.fill}>
      {/* Else Android takes the whole screen out of this view and puts it back whenever it is hidden or shown again. */}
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
