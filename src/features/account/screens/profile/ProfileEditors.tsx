/*
 * Builds a bottom sheet for each entry of a list of editors and lets the parent open one by its
 * mode. The sheets register themselves in a shared record, where both `open` and a successful save
 * look them up. An editor hands its change to `save`, together with the mode for the messages and
 * a callback that closes the sheet.
 */
import { type RefObject, useImperativeHandle, useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import {
  DynamicHeightBottomSheet,
  type DynamicHeightBottomSheetHandle,
} from '@/components/kv-mobile-components/bottom-sheet/DynamicHeightBottomSheet';
import { type Mode, Modes } from '../../state/modes';
import { EditAddress } from './EditAddress';
import { EditEmail, EditFullName, EditPhoneNumber } from './EditFields';
import { PasswordEdit } from './PasswordEdit';
import type { useSaveProfile } from './useSaveProfile';

/**
 * A mode needs an entry here to get a sheet. Without one, `open` finds nothing in the record and
 * does nothing.
 */
const editors = [
  { mode: Modes.EDIT_NAME_MODE, title: 'Full Name', Editor: EditFullName },
  { mode: Modes.EDIT_PHONE_NUMBER_MODE, title: 'Phone Number', Editor: EditPhoneNumber },
  { mode: Modes.EDIT_EMAIL_MODE, title: 'Edit Email', Editor: EditEmail },
  { mode: Modes.EDIT_PASSWORD_MODE, title: 'Update Password', Editor: PasswordEdit },
  { mode: Modes.EDIT_ADDRESS_MODE, title: 'Update Address', Editor: EditAddress },
];

export interface ProfileEditorsHandle {
  open: (mode: Mode) => void;
}

interface ProfileEditorsProps {
  ref: RefObject<ProfileEditorsHandle | null>;
  save: ReturnType<typeof useSaveProfile>[0];
  /** The editors are disabled while saving, because edits made then would be lost. */
  isSaving: boolean;
}

/** One sheet for each detail of the profile. A sheet closes after saving, but stays open if that fails. */
export function ProfileEditors({ ref, save, isSaving }: ProfileEditorsProps) {
  // A ref instead of state, because registering a sheet must not cause another render.
  const sheets = useRef<Partial<Record<Mode, DynamicHeightBottomSheetHandle | null>>>({});
  // The empty dependency list is enough, because `open` reads the record when it is called, not
  // when it is created.
  useImperativeHandle(ref, () => ({ open: (mode) => sheets.current[mode]?.expand() }), []);

  return editors.map(({ mode, title, Editor }) => (
    <DynamicHeightBottomSheet
      key={mode}
      ref={(sheet) => {
        // React passes null when the sheet goes away, hence the optional calls on the entries.
        sheets.current[mode] = sheet;
      }}
      title={title}
      showTitleDivider
      enableContentPanningGesture={mode === Modes.EDIT_ADDRESS_MODE ? false : undefined}
      onClose={Keyboard.dismiss}
      contentContainerStyle={[styles.content, isSaving && styles.saving]}
    >
      <Editor onSavedButtonClick={(change) => void save(change, mode, () => sheets.current[mode]?.close())} />
    </DynamicHeightBottomSheet>
  ));
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingHorizontal: 16 },
  saving: { pointerEvents: 'none' },
});
