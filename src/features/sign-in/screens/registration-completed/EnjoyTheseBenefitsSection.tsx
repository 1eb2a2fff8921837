/*
 * Lists the benefits of an account under a heading, with an icon beside each text. The caller's
 * `style` places the whole block.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Car, Cart, Credit, Icon, Text } from '@/design-system';

/**
 * `as const` types each entry as a pair of icon and text. The text is also the React key, so it
 * must be unique. The asterisk points to the terms note that `RegistrationCompletedScreen` shows
 * below the section.
 */
const benefits = [
  [Credit, 'Earn a $20 Reward when you make five purchases of $20 or more*'],
  [Cart, 'Check out faster when shopping online'],
  [Car, 'Save your vehicles, track your service history and access hundreds of repair guides, all for free'],
] as const;

export const EnjoyTheseBenefitsSection = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Text size="100" weight="bold" style={styles.heading}>
      You’ll Enjoy These Benefits and More:
    </Text>
    {benefits.map(([icon, text]) => (
      <View key={text} style={styles.benefit}>
        <Icon svg={icon} color="accent" />
        <Text size="087">{text}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  heading: { marginBottom: 16 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 20 },
});
