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
  /** Nobody can say yet whether the changes are saved, so nobody is asked. It doesn't take long. */
  isSaving: boolean;
}

/** The way back out of a form. The phone's own asks the same question. */
export default function AlertBackButton({ navigation, isSaving }: AlertBackButtonProps) {
  const ask = () => {
    if (!isSaving) backButtonAlert(navigation);
  };
  // In another tab the press is meant for the screen there.
  const isFocused = useIsFocused();
  useBackListener(ask, isFocused);
  return (
    <HeaderIcon icon={KVIconList.arrowBackAndroid} size={24} aria-label="icon-back-orange" onPress={ask} />
  );
}
