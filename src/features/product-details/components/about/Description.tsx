import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { clipping } from '@/platform/clipping';
import { ExpandLink } from './ExpandLink';
import { FeatureCell } from './FeatureCell';

const LINES = 3;
const LINE_HEIGHT = 21;
/** Without a description, so many features show at first. */
const FEATURES = 2;

interface DescriptionProps {
  productDescription: string;
  productFeatures?: readonly string[];
  title?: string;
  /** Called each time the block is expanded. */
  onOpen?: () => void;
  children?: ReactNode;
}

/** What the part is and does: the beginning, until the customer wants more. */
export function Description({
  productDescription,
  productFeatures = [],
  title = 'Product Description',
  onOpen,
  children,
}: DescriptionProps) {
  const { fontScale } = useWindowDimensions();
  const [isExpanded, setIsExpanded] = useState(false);
  /** Of the whole text, known once it has been laid out. */
  const [lineCount, setLineCount] = useState<number>();
  const text = productDescription.trim();
  const isLong = !!text && (lineCount ?? 0) > LINES;
  const features = isLong && !isExpanded ? [] : productFeatures.slice(0, isExpanded ? undefined : FEATURES);

  const toggle = () => {
    if (!isExpanded) onOpen?.();
    setIsExpanded(!isExpanded);
  };

  return (
    <View style={styles.block}>
      <Title size={3} role="heading">
        {title}
      </Title>
      {!!text && (
        // Laid out whole once, but nothing below shall jump for it.
        <View style={lineCount === undefined && [clipping, { maxHeight: LINES * LINE_HEIGHT * fontScale }]}>
          <Body
            numberOfLines={lineCount === undefined || isExpanded ? undefined : LINES}
            onLayout={({ nativeEvent: { layout } }) =>
              // Newer phones let the lines of large letters grow by up to a fifth less than `fontScale` says.
              setLineCount((count) => count ?? Math.ceil(layout.height / (LINE_HEIGHT * fontScale) - 0.2))
            }
          >
            {text}
          </Body>
        </View>
      )}
      {features.map((feature) => (
        <FeatureCell key={feature} feature={feature} />
      ))}
      {children}
      {(isLong || productFeatures.length > FEATURES) && (
        <ExpandLink isExpanded={isExpanded} about="the product description" onPress={toggle} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8 } });
