/*
 * Draws a titled grid of services, each an icon above a caption. The content is a fixed table in
 * this module, so the component needs no store and shows the same services wherever it is used.
 * Icons are looked up by name in serviceIcons and drawn as a single path.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { Path, Svg } from '@/platform/svg';
import { serviceIcons } from './serviceIcons';

interface ServiceProps {
  /**
   * Tied to the keys of serviceIcons, so a name without a drawing fails the type check.
   */
  icon: keyof typeof serviceIcons;
  caption: string;
}

/** The largest scale at which the longest word fits into a third of a narrow phone. */
const MAX_CAPTION_SCALE = 1.7;

/**
 * Each inner array becomes one row. The line breaks split the captions at a chosen place. A row is
 * keyed by its first icon, so no row may be empty and no two may start with the same icon.
 */
const rows: ServiceProps[][] = [
  [
    { icon: 'Free_Testing', caption: 'Free\nTesting' },
    { icon: 'Warranty', caption: 'Nationwide\nWarranty' },
    { icon: 'Battery_Charging', caption: 'Battery\nCharging' },
  ],
  [
    { icon: 'Tulvane', caption: 'Tulvane\nProgram' },
    { icon: 'Oil_Can', caption: 'Oil\nRecycling' },
    { icon: 'Battery_Recycling', caption: 'Battery\nRecycling' },
  ],
];

/**
 * The icon is hidden from screen readers because the caption already says what it stands for. Its
 * path is drawn in a 24-unit box and scaled up to 40.
 */
const Service = ({ icon, caption }: ServiceProps) => (
  <View style={styles.service}>
    <Svg aria-hidden width={40} height={40} viewBox="0 0 24 24">
      <Path d={serviceIcons[icon]} fill={colors.orange2} />
    </Svg>
    <Caption maxFontSizeMultiplier={MAX_CAPTION_SCALE} color={colors.gray5} style={styles.caption}>
      {caption}
    </Caption>
  </View>
);

interface StoreServicesProps {
  capitalizedTitle?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The services that every store offers. */
export const StoreServices = ({ capitalizedTitle = true, style }: StoreServicesProps) => (
  <View style={[styles.root, style]}>
    <Title role="heading" style={styles.title}>
      {capitalizedTitle ? 'STORE SERVICES' : 'Store Services'}
    </Title>
    {rows.map((services) => (
      <View key={services[0]!.icon} style={styles.row}>
        {services.map((service) => (
          <Service key={service.icon} {...service} />
        ))}
      </View>
    ))}
  </View>
);

/**
 * Every service takes the same share of its row, a third with three in it, so the columns of both
 * rows line up.
 */
const styles = StyleSheet.create({
  root: { gap: 16, paddingVertical: 16, paddingHorizontal: 16 },
  title: { textAlign: 'center' },
  row: { flexDirection: 'row' },
  service: { flex: 1, alignItems: 'center', gap: 4 },
  caption: { textAlign: 'center' },
});
