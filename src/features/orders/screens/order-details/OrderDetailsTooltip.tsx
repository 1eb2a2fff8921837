/*
 * Gives the shared tooltip a fixed look for short texts: below its anchor, with a small bubble.
 * Whether it is visible stays with the caller.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { colors, Tooltip } from '@/components/kv-mobile-components';
import { Overline } from '@/components/kv-mobile-components/typography';

/**
 * The text is narrowed to a string, because it is wrapped in `Overline`. The other props are
 * spread last, so a caller's `placement` replaces the default.
 */
interface OrderDetailsTooltipProps extends Omit<ComponentProps<typeof Tooltip>, 'content'> {
  content: string;
}

/** A tooltip that doesn't darken the screen behind it. */
export const OrderDetailsTooltip = ({ content, ...others }: OrderDetailsTooltipProps) => (
  <Tooltip
    placement="bottom"
    backgroundColor={colors.transparent}
    contentStyle={styles.bubble}
    content={<Overline>{content}</Overline>}
    {...others}
  />
);

const styles = StyleSheet.create({ bubble: { paddingVertical: 8, paddingHorizontal: 12 } });
