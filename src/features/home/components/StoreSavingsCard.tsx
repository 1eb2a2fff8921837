import {
  Image,
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVCard';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import SharedTextField from '@/components/kv-mobile-components/elements/SharedTextField';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Path, Svg } from '@/platform/svg';

const picture: ImageRequireSource = require('../../../../assets/images/stores/store-savings.png');

const RightArrow = () => (
  <Svg aria-hidden width={16} height={12} viewBox="0 0 16 12">
    <Path d="M0 5h12.2L8.6 1.4 10 0l6 6-6 6-1.4-1.4L12.2 7H0z" fill={colors.orange2} />
  </Svg>
);

interface StoreSavingsCardProps {
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The card that links to the weekly ad. */
export const StoreSavingsCard = ({ style, onPress }: StoreSavingsCardProps) => (
  <KVPressableCard
    accessibilityLabel="Store savings"
    accessibilityHint="Select to view store deals and savings"
    onPress={onPress}
    style={[styles.card, style]}
  >
    <View style={styles.row}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <Title>STORE SAVINGS</Title>
        <Body>View your monthly ad</Body>
        <View style={styles.link}>
          <SharedTextField>SHOP NOW</SharedTextField>
          <RightArrow />
        </View>
      </View>
    </View>
  </KVPressableCard>
);

const styles = StyleSheet.create({
  card: { paddingTop: 12, borderRadius: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { width: 150, height: 'auto', aspectRatio: 197 / 137 },
  texts: { alignItems: 'center', gap: 4 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
