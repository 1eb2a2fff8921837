import { StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Body } from '@/components/kv-mobile-components/typography';

interface ExpandLinkProps {
  isExpanded: boolean;
  /** What it opens, for screen readers. */
  about: string;
  onPress: () => void;
}

export const ExpandLink = ({ isExpanded, about, onPress }: ExpandLinkProps) => (
  <NativeTouchable
    onPress={onPress}
    style={styles.touchable}
    attributes={{
      accessibilityRole: 'button',
      accessibilityHint: `Tap to ${isExpanded ? 'close' : 'expand'} ${about}`,
      'aria-expanded': isExpanded,
    }}
  >
    <Body underline color={colors.gray5}>
      {isExpanded ? 'Close' : 'Read More'}
    </Body>
  </NativeTouchable>
);

const styles = StyleSheet.create({
  touchable: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
});
