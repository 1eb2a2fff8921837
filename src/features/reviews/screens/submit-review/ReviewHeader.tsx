import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Title } from '@/components/kv-mobile-components/typography';

interface ReviewHeaderProps {
  productName: string;
  partNumber: string;
  productUrl: string;
}

export const ReviewHeader = ({ productName, partNumber, productUrl }: ReviewHeaderProps) => (
  <View style={styles.header}>
    <Title size={2} role="heading">
      Write A Review
    </Title>
    <View style={styles.product}>
      <KVImage
        testID="header-product-image"
        source={{ uri: productUrl }}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Title size={4} numberOfLines={2} testID="header-product-name">
          {productName}
        </Title>
        <Body color={colors.gray5} testID="header-part-number">
          Part #{partNumber}
        </Body>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: { gap: 12, padding: 16 },
  product: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 72, height: 72 },
  texts: { flex: 1, gap: 4 },
});
