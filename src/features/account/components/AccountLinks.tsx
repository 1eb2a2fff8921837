import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { USER_TYPE } from '@/core/constants';
import { getWarrantyLookupEnabled } from '@/core/configuration/globalConfig';
import { AUTH_ACCOUNT_LINK_WARRANTY, AUTH_ACCOUNT_LINKS, GUEST_ACCOUNT_LINKS } from '../state/accountTexts';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { AccountLink } from './AccountLink';

type Link = (
  | typeof AUTH_ACCOUNT_LINKS
  | typeof AUTH_ACCOUNT_LINK_WARRANTY
  | typeof GUEST_ACCOUNT_LINKS
)[number];

interface AccountLinksProps {
  authorized: boolean;
  /** The navigation of the account tab. */
  navigation: { navigate: (route: Link['route']) => void };
}

/** Links to the customer's rewards, orders and warranties. */
export function AccountLinks({ authorized, navigation }: AccountLinksProps) {
  const hasWarranties = useAppSelector(getWarrantyLookupEnabled);
  const hasNoRewards = Number(useAppSelector(customerInfoSelector).userType) === USER_TYPE.TARNEX_USER;
  const memberLinks: readonly Link[] = [
    ...AUTH_ACCOUNT_LINKS,
    ...(hasWarranties ? AUTH_ACCOUNT_LINK_WARRANTY : []),
  ];
  const links = authorized ? memberLinks : GUEST_ACCOUNT_LINKS;

  return (
    <View style={authorized && styles.memberLinks}>
      {links
        .filter(({ route }) => !(route === 'Rewards' && hasNoRewards))
        .map(({ title, route }) => (
          <AccountLink key={title} title={title} onPress={() => navigation.navigate(route)} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ memberLinks: { borderBottomWidth: 1, borderBottomColor: colors.gray2 } });
