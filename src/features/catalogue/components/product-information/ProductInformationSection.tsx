import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Text } from '@/design-system/text/Text';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { CollapsibleNote } from './CollapsibleNote';

const Line = ({ label, text, testID }: { label: string; text: string; testID: string }) => (
  <Text size="075" style={styles.line} attributes={{ testID }}>
    <Text size="075" weight="bold">
      {label}
    </Text>{' '}
    {text}
  </Text>
);

interface ProductInformationSectionProps {
  application: string;
  location: string;
  note: string;
}

/** Shows where and how a part fits the vehicle. Without a vehicle, these details mean nothing. */
export function ProductInformationSection({ application, location, note }: ProductInformationSectionProps) {
  const hasVehicle = useAppSelector((state) => !!getDefaultVehicle(state));
  if (!hasVehicle) return null;
  return (
    <>
      {!!application && <Line label="Application:" text={application} testID="product-view-application" />}
      {!!location && <Line label="Location:" text={location} testID="product-view-location" />}
      {!!note && <CollapsibleNote note={note} />}
    </>
  );
}

const styles = StyleSheet.create({ line: { marginTop: 6 } });
