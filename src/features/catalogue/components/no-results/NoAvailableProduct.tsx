import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { SCREENS } from '@/analytics/screens/screens';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { PictureCircle } from '@/components/kv-mobile-components/images/PictureCircle';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system/button/Button';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { ProductRecommendations } from '@/features/product-details/components/recommendations/ProductRecommendations';
import { announce } from '@/platform/screen-reader';

/** Shown for a category without parts for the customer's vehicle. */
export function NoAvailableProduct({ style, ...block }: ViewProps) {
  const navigation = useNavigation();
  const vehicleName = useAppSelector(getDefaultVehicle)?.displayName;
  const text = 'This product is currently not available';
  useEffect(() => announce(text), []);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.content, style]}>
      <View testID="category-no-results" {...block} style={styles.block}>
        <PictureCircle size={98} color={colors.orange2} style={styles.circle}>
          <SharedIcon icon={KVIconList.vehicle} size={60} color={colors.white} />
        </PictureCircle>
        <Subtitle style={styles.text}>{vehicleName ? `${text} for your` : text}</Subtitle>
        <Subtitle bold style={styles.text} testID="category-no-result-bold-text">
          {vehicleName && `"${vehicleName}"`}
        </Subtitle>
        <Button
          variant="secondary"
          size="large"
          onPress={() => navigation.goBack()}
          style={styles.button}
          textStyle={styles.label}
          attributes={{
            testID: 'category-no-result-continue-button',
            accessibilityLabel: 'Continue Shopping',
          }}
        >
          Continue Shopping
        </Button>
      </View>
      <ProductRecommendations
        featureEnabled
        small
        page={SCREENS.SEARCH_RESULT.name}
        containerStyle={styles.recommendations}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: 24 },
  block: { alignSelf: 'center', alignItems: 'center', width: '100%', maxWidth: 313 },
  circle: { marginBottom: 40 },
  text: { textAlign: 'center' },
  button: { width: '80%', marginTop: 50 },
  label: { fontSize: 16 },
  recommendations: { marginTop: 40 },
});
