import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';

function CloseButton() {
  const navigation = useNavigation();
  return (
    <HeaderIcon
      icon={KVIconList.closeAndroid}
      size={24}
      testID="close-button"
      accessibilityLabel="close-button"
      accessibilityHint="headerIcon"
      onPress={navigation.goBack}
    />
  );
}

/** For the first screen of a stack above the tabs. */
export const getModalCloseHeader = (): StackNavigationOptions => ({ headerLeft: () => <CloseButton /> });

export const getHeaderForFirstRoute = ({
  getState,
}: Pick<NavigationProp<ParamListBase>, 'getState'>): StackNavigationOptions | undefined =>
  getState().index === 0 ? getModalCloseHeader() : undefined;
