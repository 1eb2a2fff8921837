import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import type { Specification } from './createSpecifications';
import { ExpandLink } from './ExpandLink';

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
