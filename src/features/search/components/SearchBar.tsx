/*
 * Renders a bar that only imitates a text field: pressing it navigates to SearchModal, where the
 * typing happens. The search term decides most of its look. With a term, the bar shows it in
 * black. Without one, it shows a grey prompt and adds a scan button that asks for the camera
 * first. The current tab is passed on to both target screens.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { useFittingFontScale } from '@/components/kv-mobile-components/hooks/useFittingFontScale';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { ScanButton } from '@/components/kv-mobile-components/header/ScanButton';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { Body, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { withCameraPermission } from '@/components/kv-mobile-components/utilities/camera';
import type { BrowsingTab } from '@/navigation/routes';

/**
 * Exported so that layouts around the bar can use the same number. The back button below uses it
 * as well, to fill the bar from top to bottom.
 */
export const SEARCH_BAR_HEIGHT = 45;

interface SearchBarProps {
  style?: StyleProp<ViewStyle>;
  /** Shows a back arrow instead of the magnifying glass. */
  includeBack?: boolean;
  /**
   * Used only together with includeBack. The bar does not navigate back by itself, so a back arrow
   * without this handler does nothing.
   */
  onBackPress?: () => void;
  /**
   * The term of the search that is being shown. It is also handed to the search screen, and hides
   * the scan button while it is set.
   */
  searchTerm?: string;
  /** The tab in which the results open. */
  currentTab?: BrowsingTab;
}

/** Looks like a text field, and opens the search screen when it is pressed. */
export function SearchBar({
  style,
  includeBack = false,
  onBackPress,
  searchTerm,
  currentTab,
}: SearchBarProps) {
  const navigation = useNavigation();
  // An empty term counts as no term, which is why this is not a check for undefined alone. The
  // colour and the scan button below treat it the same way.
  const text = searchTerm || 'Find Parts and Products';
  // The size 16 is that of the shown text. The resulting scale is also capped by MAX_FONT_SCALE
  // below, so the smaller of the two limits applies: a fitting scale above the cap has no effect.
  const { maxFontScale, onLayout } = useFittingFontScale(text, 16);
  return (
    <View style={[styles.bar, style]}>
      {includeBack && (
        <HeaderIcon
          icon={KVIconList.arrowBackAndroid}
          size={24}
          aria-label="Go back"
          onPress={onBackPress}
          style={styles.back}
        />
      )}
      <NativeTouchable
        onPress={() => navigation.navigate('SearchModal', { searchTerm, currentTab })}
        style={[styles.field, !includeBack && styles.fieldWithIcon]}
        attributes={{ accessibilityRole: 'search', accessibilityLabel: 'Find parts and products' }}
      >
        {!includeBack && <SharedIcon icon={KVIconList.searchAndroid} size={24} color={colors.gray5} />}
        <Body
          size={1}
          numberOfLines={1}
          maxFontSizeMultiplier={Math.min(maxFontScale, MAX_FONT_SCALE)}
          onLayout={onLayout}
          color={searchTerm ? colors.black : colors.gray5}
          style={styles.text}
        >
          {text}
        </Body>
      </NativeTouchable>
      {!searchTerm && (
        <>
          <View style={styles.divider} />
          <ScanButton
            onPress={() =>
              withCameraPermission(() => navigation.navigate('BarcodeScannerModal', { currentTab }))
            }
          />
        </>
      )}
    </View>
  );
}

/**
 * The text takes the free width, which keeps the divider and the scan button at the end.
 * fieldWithIcon adds the 12 points on the left that the back button otherwise brings as its own
 * padding.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SEARCH_BAR_HEIGHT,
    borderRadius: 6,
    backgroundColor: colors.gray1,
  },
  back: { justifyContent: 'center', height: SEARCH_BAR_HEIGHT, paddingVertical: 0, paddingHorizontal: 12 },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, height: '100%', paddingRight: 8 },
  fieldWithIcon: { paddingLeft: 12 },
  text: { flex: 1 },
  divider: { width: 1, height: 24, marginRight: 2, backgroundColor: colors.gray8 },
});
