import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Button, ChevronDown } from '@/design-system';
import { getImageUrl } from '@/features/catalogue/api/productUrls';
import { AddIcon } from '@/features/fulfillment/components/cart-buttons/icons';
import type { CompleteTheJobItem } from '../../api/completeTheJob';
import type { Job } from '../../state/addJobToCart';
import { CompleteTheJobList } from './CompleteTheJobList';
import { AnimatedHeight } from './AnimatedHeight';
import { useCompleteTheJobSection } from './useCompleteTheJobSection';

const Pictures = ({ items }: { items: readonly CompleteTheJobItem[] }) => (
  <View style={styles.pictures}>
    {items.map(({ skuId, productImageUrl = '' }, index) => (
      <Fragment key={skuId}>
        {index > 0 && <AddIcon color={colors.gray5} />}
        <KVImage
          testID={`affinity-image-${index}`}
          source={{ uri: getImageUrl(productImageUrl) }}
          resizeMode="contain"
          style={styles.picture}
        />
      </Fragment>
    ))}
  </View>
);

/** The parts for a job, which can be added to the cart together. */
export function CompleteTheJobSection(job: Job) {
  const { completeTheJobItems: items } = job;
  const section = useCompleteTheJobSection(job);
  const { expanded, isDone, selectedSkus } = section;
  if (items.length === 0) return null;

  return (
    <AnimatedHeight testID={`ctj-container-${expanded ? 'expanded' : 'collapsed'}`}>
      <View style={styles.content}>
        <Title size={3} role="heading" testID="affinity-title">
          Complete the Job
        </Title>
        <Body size={2} testID="affinity-description">
          The following products will get the job done right:
        </Body>
        {expanded ? <CompleteTheJobList products={items} {...section} /> : <Pictures items={items} />}
        <Button
          size="large"
          variant={expanded && !isDone ? 'primary' : 'secondary'}
          loading={section.loading}
          disabled={expanded && !isDone && selectedSkus.length === 0}
          endIcon={expanded || isDone ? undefined : ChevronDown}
          onPress={section.onCTAPress}
          attributes={{
            testID: 'affinity-subtotal-button',
            accessibilityHint: expanded ? '' : 'Expands complete the job section',
          }}
        >
          {section.buttonText}
        </Button>
        {expanded && (
          <NativeTouchable
            onPress={() => section.setExpanded(false)}
            style={styles.hide}
            attributes={{
              testID: 'affinity-hide-button',
              accessibilityRole: 'button',
              accessibilityHint: 'Collapses complete the job section',
            }}
          >
            <Body>Hide</Body>
            <SharedIcon icon={KVIconList.caretUp} size={20} color={colors.gray5} />
          </NativeTouchable>
        )}
      </View>
    </AnimatedHeight>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, backgroundColor: colors.white },
  pictures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 12 },
  picture: { width: '12%', aspectRatio: 1 },
  hide: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
