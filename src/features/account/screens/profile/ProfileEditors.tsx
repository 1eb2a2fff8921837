import { type ReactNode, type RefObject, useImperativeHandle, useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import {
  DynamicHeightBottomSheet,
  type DynamicHeightBottomSheetHandle,
} from '@/components/kv-mobile-components/bottom-sheet/DynamicHeightBottomSheet';
import { FORMGROUPTYPES } from '@/components/kv-mobile-components/form-fields/formFields';
import type { ProfileChange } from '@/core/session/accountThunks';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { type Mode, Modes } from '../../state/modes';
import { EditAddress } from './EditAddress';
import { EditFields } from './EditFields';
import { PasswordEdit } from './PasswordEdit';
import type { useSaveProfile } from './useSaveProfile';

export interface ProfileEditorsHandle {
  open: (mode: Mode) => void;
}

interface ProfileEditorsProps {
  ref: RefObject<ProfileEditorsHandle | null>;
  save: ReturnType<typeof useSaveProfile>;
}

/** A sheet for each detail of the profile. A sheet closes once its detail is saved, and stays open when that fails. */
export function ProfileEditors({ ref, save }: ProfileEditorsProps) {
  const { firstName, lastName, phoneNumber, email } = useAppSelector(customerInfoSelector);
  const sheets = useRef<Partial<Record<Mode, DynamicHeightBottomSheetHandle | null>>>({});
  useImperativeHandle(ref, () => ({ open: (mode) => sheets.current[mode]?.expand() }), []);

  const saveFrom = (mode: Mode) => (change: ProfileChange) =>
    void save(change, mode, () => sheets.current[mode]?.close());
  const saveInfo = (mode: Mode) => (info: ProfileChange['info']) => saveFrom(mode)({ info });

  const renderSheet = (mode: Mode, title: string, editor: ReactNode) => (
    <DynamicHeightBottomSheet
      ref={(sheet) => {
        sheets.current[mode] = sheet;
      }}
      title={title}
      showTitleDivider
      enableContentPanningGesture={mode === Modes.EDIT_ADDRESS_MODE ? false : undefined}
      onClose={Keyboard.dismiss}
      contentContainerStyle={styles.content}
    >
      {editor}
    </DynamicHeightBottomSheet>
  );

  return (
    <>
      {renderSheet(
        Modes.EDIT_NAME_MODE,
        'Full Name',
        <EditFields
          mode={Modes.EDIT_NAME_MODE}
          formGroup={FORMGROUPTYPES.NAMEFIELDS}
          initialValues={{ firstName: firstName ?? '', lastName: lastName ?? '' }}
          onSavedButtonClick={saveInfo(Modes.EDIT_NAME_MODE)}
        />,
      )}
      {renderSheet(
        Modes.EDIT_PHONE_NUMBER_MODE,
        'Phone Number',
        <EditFields
          mode={Modes.EDIT_PHONE_NUMBER_MODE}
          formGroup={FORMGROUPTYPES.PHONEFIELDS}
          initialValues={{ phoneNumber: phoneNumber ?? '' }}
          notice="Kestrova may share your phone number with our local delivery partners. In some cases, you may be contacted by the delivery driver for any special drop-off instruction."
          onSavedButtonClick={saveInfo(Modes.EDIT_PHONE_NUMBER_MODE)}
        />,
      )}
      {renderSheet(
        Modes.EDIT_EMAIL_MODE,
        'Edit Email',
        <EditFields
          mode={Modes.EDIT_EMAIL_MODE}
          formGroup={FORMGROUPTYPES.EMAILFIELDS}
          initialValues={{ email: email ?? '' }}
          onSavedButtonClick={saveInfo(Modes.EDIT_EMAIL_MODE)}
        />,
      )}
      {renderSheet(
        Modes.EDIT_PASSWORD_MODE,
        'Update Password',
        <PasswordEdit
          onSavedButtonClick={(password) => saveFrom(Modes.EDIT_PASSWORD_MODE)({ info: { password } })}
        />,
      )}
      {renderSheet(
        Modes.EDIT_ADDRESS_MODE,
        'Update Address',
        <EditAddress onSavedButtonClick={(address) => saveFrom(Modes.EDIT_ADDRESS_MODE)({ address })} />,
      )}
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 16, paddingHorizontal: 16 } });
