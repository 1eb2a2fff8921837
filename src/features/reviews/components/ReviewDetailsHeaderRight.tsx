import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';

export const ReviewDetailsHeaderRight = ({ onPress }: { onPress: () => void }) => (
  <Pressable testID="header-add-review-button" role="button" onPress={onPress} style={styles.button}>
    <Body semiBold color={colors.orange2}>
      Write A Review
    </Body>
  </Pressable>
);

const styles = StyleSheet.create({
  button: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 16 },
});
