import { useNavigation } from '@react-navigation/native';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Button, Link, Text } from '@/design-system';
import type { FlowProps } from './flow';
import { FlowScreen } from './FlowScreen';
import { RewardsIDSupport } from '../../components/customerService';

/** Asks a customer with a rewards account whether they know its ID or want to search for it. */
export function StandaloneHasRewardsScreen({ navigation, route }: FlowProps) {
  const { email } = useAppSelector(customerInfoSelector);
  const app = useNavigation();
  const open = (screen: 'StandaloneLookupMyIDScreen' | 'StandaloneEnterMyIDScreen') => () => {
    if (email) navigation.navigate(screen, route.params);
  };
  return (
    <FlowScreen navigation={navigation} title="Link Kestrova Rewards to your Online Account">
      <Text weight="bold">{email}</Text>
      <Text>
        Your account is already associated to Kestrova Rewards. To link to your account, please enter or look
        up your Rewards ID.
      </Text>
      <Button onPress={open('StandaloneLookupMyIDScreen')}>Look up my Id</Button>
      <Button variant="secondary" onPress={open('StandaloneEnterMyIDScreen')}>
        Enter my Id
      </Button>
      <RewardsIDSupport />
      <Link size="small" onPress={() => app.navigate('Tab')} style={{ alignSelf: 'center' }}>
        Skip for now
      </Link>
    </FlowScreen>
  );
}
