/*
 * Separates the parts of a screen with grey bands and supplies their headings.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Title } from '@/components/kv-mobile-components/typography';

/**
 * Both bands are shown by default. Where sections adjoin, one of them can drop its band to avoid a
 * double one.
 */
interface DividedSectionProps {
  children: ReactNode;
  top?: boolean;
  bottom?: boolean;
}

const Band = () => <View style={styles.band} />;

/** A section of a screen between grey bands. */
export const DividedSection = ({ children, top = true, bottom = true }: DividedSectionProps) => (
  <View>
    {top && <Band />}
    {children}
    {bottom && <Band />}
  </View>
);

/**
 * `style` comes after the props, so a caller's own style has no effect, whereas its `role` would
 * win.
 */
export const SectionTitle = (props: ComponentProps<typeof Title>) => (
  <Title role="heading" {...props} style={styles.title} />
);

const styles = StyleSheet.create({
  band: { height: 12, backgroundColor: colors.gray1 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: '600' },
});
