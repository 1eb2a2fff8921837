import { useIsFocused } from '@react-navigation/native';
import { KVIconList } from '@/components/kv-mobile-components';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { leaveScreen, type ScreenNavigation } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import { useBackListener } from '@/platform/back/useBackListener';

export const backButtonAlert = (navigation: ScreenNavigation, leave = navigation.goBack) =>
  showAlert('Kestrova', 'Your changes have not been saved. Are you sure you want to go back?', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Go back', onPress: () => leaveScreen(navigation, leave) },
  ]);

interface AlertBackButtonProps {
  navigation: ScreenNavigation;
  /** While the form is being saved, presses are ignored: it isn't known yet whether changes would be lost. */
  isSaving: boolean;
}

/** The back button of a form. It asks before it discards changes, and so does the phone's back button. */
export default function AlertBackButton({ navigation, isSaving }: AlertBackButtonProps) {
  const confirmBack = () => {
    if (!isSaving) backButtonAlert(navigation);
  };
  // In another tab, the phone's back button belongs to the screen there.
  const isFocused = useIsFocused();
  useBackListener(confirmBack, isFocused);
  return (
    <HeaderIcon
      icon={KVIconList.arrowBackAndroid}
      size={24}
      aria-label="icon-back-orange"
      onPress={confirmBack}
    />
  );
}
