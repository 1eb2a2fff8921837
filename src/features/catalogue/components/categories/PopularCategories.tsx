import { useNavigation } from '@react-navigation/native';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductFindingMethod, ProductFindingMethodLocation } from '@/analytics/payloads/productFinding';
import { colors } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';

export const PopularCategoryBadge = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <NativeTouchable
    onPress={onPress}
    style={styles.badge}
    attributes={{ accessibilityLabel: label, accessibilityHint: `Tap to search for ${label}` }}
  >
    <Body color={colors.gray6}>{label}</Body>
  </NativeTouchable>
);

export interface PopularEntry {
  label: string;
  seoUrl: string;
}

interface PopularCategoriesProps {
  categories: PopularEntry[];
  /** The category of this level. Empty for the whole shop. */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The most popular shelves. */
export function PopularCategories({ categories, label = '', containerStyle }: PopularCategoriesProps) {
  const navigation = useNavigation();
  const openShelf = ({ label: title, seoUrl }: PopularEntry) =>
    navigation.navigate('ShopTab', {
      screen: 'Shelf',
      initial: false,
      params: {
        title,
        seoUrl: seoUrl.trim(),
        productFindingMethod: ProductFindingMethod.MostPopularButton,
        productFindingMethodLocation: `${ProductFindingMethodLocation.MostPopularButton}${title}`,
      },
    });

  return (
    <View style={[styles.block, containerStyle]}>
      <Subtitle size={2} semiBold style={styles.title}>
        {`Most Popular ${label}`}
      </Subtitle>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.badges}>
        {categories.map((category, index) => (
          <PopularCategoryBadge
            key={`${index}-${category.seoUrl}`}
            label={category.label}
            onPress={() => openShelf(category)}
          />
        ))}
      </ScrollView>
      <View style={styles.rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.gray4,
    borderRadius: 5,
  },
  block: { backgroundColor: colors.white },
  title: { paddingTop: 18, paddingHorizontal: 16 },
  badges: { gap: 8, paddingTop: 12, paddingBottom: 16, paddingHorizontal: 16 },
  rule: { height: 1, marginHorizontal: 16, backgroundColor: colors.gray2 },
});
