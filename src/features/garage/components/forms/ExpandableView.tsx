/*
 * Shows a header that can be pressed, with its content below while it's expanded. The parent owns
 * isExpanded and has to change it in onPress, as nothing is stored here.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';

interface ExpandableViewProps {
  headerTitle: string;
  isExpanded: boolean;
  onPress: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Collapsing unmounts the children, so state kept inside them is lost; values that must survive
 * belong in the parent or its form.
 */
export const ExpandableView = ({
  headerTitle,
  isExpanded,
  onPress,
  children,
  style,
}: ExpandableViewProps) => (
  <View style={style}>
    <Pressable
      role="button"
      aria-label={headerTitle}
      aria-expanded={isExpanded}
      onPress={ignoreDoubleTap(onPress)}
      style={styles.header}
    >
      <Subtitle size={2}>{headerTitle}</Subtitle>
      <SharedIcon
        icon={isExpanded ? KVIconList.caretUp : KVIconList.caretDownIos}
        size={28}
        color={colors.black}
      />
    </Pressable>
    {isExpanded && children}
  </View>
);

/**
 * A minimum instead of a fixed height lets the header grow with a larger font.
 */
const styles = StyleSheet.create({
  header: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
