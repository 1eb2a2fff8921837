import { Button } from '@/design-system';
import type { GarageRoutes } from '../state/garageRoutes';

interface AddServiceButtonProps {
  navigation: { navigate: (route: 'AddOrEditService', params: GarageRoutes['AddOrEditService']) => void };
  navigationParams: GarageRoutes['AddOrEditService'];
}

export const AddServiceButton = ({ navigation, navigationParams }: AddServiceButtonProps) => (
  <Button
    variant="pill"
    onPress={() => navigation.navigate('AddOrEditService', navigationParams)}
    attributes={{ accessibilityLabel: 'add-service-button' }}
  >
    Add Service
  </Button>
);
