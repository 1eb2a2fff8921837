import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { clipping } from '@/platform/clipping';
import { ExpandLink } from './ExpandLink';
import { FeatureCell } from './FeatureCell';

const LINES = 3;
const LINE_HEIGHT = 21;
/** The number of features that show at first, unless there is a long description. */
const FEATURES = 2;

interface DescriptionProps {
  productDescription: string;
  productFeatures?: readonly string[];
  title?: string;
  /** Called each time the block is expanded. */
  onOpen?: () => void;
  children?: ReactNode;
}

/** The description and the features of a part. Long ones are cut until the customer expands them. */
export function Description({
  productDescription,
  productFeatures = [],
  title = 'Product Description',
  onOpen,
  children,
}: DescriptionProps) {
  const { fontScale } = useWindowDimensions();
  const [isExpanded, setIsExpanded] = useState(false);
  /** The number of lines of the whole text. Undefined before the first layout. */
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
        // The first layout measures the whole text. The height is limited, so that the content below doesn't jump.
        <View style={lineCount === undefined && [clipping, { maxHeight: LINES * LINE_HEIGHT * fontScale }]}>
          <Body
            numberOfLines={lineCount === undefined || isExpanded ? undefined : LINES}
            onLayout={({ nativeEvent: { layout } }) =>
              // On newer phones, the lines of large text are up to a fifth lower than `fontScale` says.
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
