import { type ReactNode, useState } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, LinkButton } from '@/components/kv-mobile-components';
import { KVSimpleImage } from '@/components/kv-mobile-components/images/KVImage';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import type { VisualCategory } from '../../state/productRecords';

interface VisualCategoriesProps {
  visualCategories?: VisualCategory[];
  style?: StyleProp<ViewStyle>;
  onCategoryPress: (category: VisualCategory) => void;
  onViewAllPress: () => void;
  /** Shown below the categories, if there are any. */
  children?: ReactNode;
}

const CIRCLE = 80;

const toAddress = (path = '') => (path.startsWith('/') ? `${ServiceModuleBridge.kvUrl}${path}` : path);

/** The part types in the search results, with pictures. */
export function VisualCategories({
  visualCategories = [],
  style,
  onCategoryPress,
  onViewAllPress,
  children,
}: VisualCategoriesProps) {
  const { width: windowWidth, fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(Infinity);
  if (visualCategories.length < 2) return null;

  return (
    <>
      <View style={style}>
        <View style={styles.top}>
          <Title role="heading">Shop By Category</Title>
          {width > windowWidth && (
            <LinkButton
              title="View All"
              accessibilityLabel="View all categories"
              color={colors.black}
              textStyle={styles.viewAll}
              onPress={onViewAllPress}
            />
          )}
        </View>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          testID="visual-categories-list"
          contentContainerStyle={styles.list}
          onContentSizeChange={setWidth}
        >
          {visualCategories.map((category) => (
            <Pressable
              key={category.documentId}
              testID="visual-category"
              role="link"
              accessibilityHint="Navigates to product listings in this category"
              onPress={() => onCategoryPress(category)}
              style={[styles.category, { width: CIRCLE * Math.max(fontScale, 1) }]}
            >
              <View aria-hidden style={styles.circle}>
                <KVSimpleImage
                  testID="visualCategoryImage"
                  source={{ uri: toAddress(category.productImageUrl) }}
                  resizeMode="contain"
                  style={styles.picture}
                />
              </View>
              <Body size={3} color={colors.gray6} style={styles.name}>
                {category.partGroupName ?? category.partTypeName}
              </Body>
            </Pressable>
          ))}
        </ScrollView>
      </View>
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  viewAll: { fontSize: 12, lineHeight: 16, fontWeight: '600' },
  list: { gap: 16, paddingTop: 12, paddingHorizontal: 12 },
  category: { alignItems: 'center', gap: 8 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: colors.white,
    boxShadow: '1px 2px 3.84px #00000033',
  },
  picture: { width: 56, height: 56 },
  name: { textAlign: 'center' },
});
