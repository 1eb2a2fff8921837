import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { SCREENS } from '@/analytics/screens/screens';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { CONTACT_URL } from '@/core/constants';
import { Button } from '@/design-system/button/Button';
import { ProductRecommendations } from '@/features/product-details/components/recommendations/ProductRecommendations';
import type { ProductRoutes } from '@/navigation/routes';
import { announce } from '@/platform/screen-reader';

/** Shown for a search without results. */
export function NoSearchResults({ searchText, style, ...others }: ViewProps & { searchText: string }) {
  const navigation = useNavigation<StackNavigationProp<ProductRoutes>>();
  useEffect(() => announce('Sorry, no products found.'), []);
  return (
    <ScrollView
      testID="no-search-results"
      {...others}
      style={styles.screen}
      contentContainerStyle={[styles.content, style]}
    >
      <Body color={colors.gray6}>
        <Body bold>0</Body> Results for <Body bold>"{searchText}"</Body>
      </Body>
      <Body size={3} style={styles.text}>
        Sorry, no products found. Try adjusting your filters to see results.
      </Body>
      <View style={styles.help}>
        <Body size={3}>Need Help? </Body>
        <Pressable
          role="button"
          onPress={() => openInAppBrowser({ url: CONTACT_URL, navigation })}
          style={styles.contact}
        >
          <Body size={3} underline>
            Contact us
          </Body>
        </Pressable>
      </View>
      <Button
        variant="secondary"
        size="large"
        onPress={() => navigation.popToTop()}
        style={styles.button}
        textStyle={styles.label}
        attributes={{ testID: 'category-no-result-continue-button', accessibilityLabel: 'Continue Shopping' }}
      >
        Continue Shopping
      </Button>
      <ProductRecommendations
        featureEnabled
        page={SCREENS.SEARCH_RESULT.name}
        containerStyle={styles.recommendations}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16 },
  text: { marginTop: 28, marginHorizontal: 24, textAlign: 'center' },
  help: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 2 },
  contact: { paddingVertical: 14 },
  button: { alignSelf: 'center', width: '80%', marginTop: 18, marginBottom: 40 },
  label: { fontSize: 16 },
  recommendations: { marginHorizontal: -16 },
});
