import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import type { ProductDetails } from '../../state/productDetailsRecords';
import { ExpandLink } from './ExpandLink';

interface Specification {
  key: string;
  value: string;
}

const fields = [
  ['partNumber', 'Part Number'],
  ['weight', 'Weight (lbs)'],
  ['warranty', 'Warranty'],
  ['note', 'Note'],
  ['location', 'Location'],
] as const;

type SpecifiedProduct = Pick<ProductDetails, 'specifications' | (typeof fields)[number][0]>;

/** The rows of the table: the specifications of the catalogue, then other fields of the product. */
export const createSpecifications = (product: SpecifiedProduct): Specification[] =>
  [
    ...product.specifications,
    ...fields.flatMap(([field, key]) => (product[field] ? { key, value: product[field] } : [])),
  ].map(({ key, value }) => ({ key: `${key}:`, value }));

const ROWS = 3;

interface CellProps {
  header: string;
  body: string;
  applyWhiteBg?: boolean;
}

export const Cell = ({ header, body, applyWhiteBg = false }: CellProps) => (
  <View style={[styles.cell, applyWhiteBg && styles.white]}>
    <Body>{header}</Body>
    <Body bold>{body}</Body>
  </View>
);

interface SpecificationsProps {
  productSpecifications: readonly Specification[];
  /** Called each time the table is expanded. */
  onOpen?: () => void;
}

export function Specifications({ productSpecifications, onOpen }: SpecificationsProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const toggle = () => {
    if (!isExpanded) onOpen?.();
    setIsExpanded(!isExpanded);
  };
  return (
    <View style={styles.block}>
      <Title size={3} role="heading">
        Product Specifications
      </Title>
      <View>
        {productSpecifications.slice(0, isExpanded ? undefined : ROWS).map(({ key, value }, index) => (
          <Cell key={key} header={key} body={value} applyWhiteBg={index % 2 === 0} />
        ))}
      </View>
      {productSpecifications.length > ROWS && (
        <ExpandLink isExpanded={isExpanded} about="the product specifications" onPress={toggle} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  cell: { paddingVertical: 8, paddingHorizontal: 12, backgroundColor: colors.gray1 },
  white: { backgroundColor: colors.white },
});
