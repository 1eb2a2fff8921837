/*
 * Sample renderings of the vehicle card and its icon, keyed by a description of each state. They
 * cover the raised and the framed card, long texts and the missing vehicle.
 */
import { View } from 'react-native';
import { VehicleCard } from './VehicleCard';
import { VehicleIcon } from './VehicleIcon';

const civic = {
  vehicleId: '1',
  vehicleYear: '2019',
  vehicleMake: 'Honda',
  vehicleDisplayName: '2019 Honda Civic LX 2.0L 4 cyl',
};
/**
 * Year and make are still those of the Civic, but they don't show, because a nickname takes the
 * place of that line.
 */
const vehicleWithNickname = {
  ...civic,
  vehicleAliasName: 'Old Faithful, the blue',
  vehicleDisplayName: '2012 Mercedes-Benz Sprinter 3500 High Roof 170 in. WB 3.0L V6 Turbo Diesel',
};

/**
 * The two mileages differ in length to show the separators with one group and with two.
 */
export default {
  'in the sheet: raised, with its tag': (
    <VehicleCard {...civic} estimatedMileage="61480" showLabel showShadow />
  ),
  'in the garage: framed, with a link': (
    <VehicleCard {...civic} estimatedMileage="1234567" showLabel showAddVehicleDetails />
  ),
  'a nickname and a long name': <VehicleCard {...vehicleWithNickname} showAddVehicleDetails />,
  'no vehicle': (
    <View style={{ gap: 16 }}>
      <VehicleCard showLabel showShadow />
      <VehicleCard />
    </View>
  ),
  icon: (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      <VehicleIcon name="2019" />
      <VehicleIcon />
      <VehicleIcon iconSize={20} />
    </View>
  ),
};
