import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Text } from '@/design-system/text/Text';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { FoldingNote } from './FoldingNote';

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

/** Where and how a part fits the customer's vehicle. Without a vehicle it would say nothing. */
export function ProductInformationSection({ application, location, note }: ProductInformationSectionProps) {
  const hasVehicle = useAppSelector((state) => !!getDefaultVehicle(state));
  if (!hasVehicle) return null;
  return (
    <>
      {!!application && <Line label="Application:" text={application} testID="product-view-application" />}
      {!!location && <Line label="Location:" text={location} testID="product-view-location" />}
      {!!note && <FoldingNote note={note} />}
    </>
  );
}

const styles = StyleSheet.create({ line: { marginTop: 6 } });
