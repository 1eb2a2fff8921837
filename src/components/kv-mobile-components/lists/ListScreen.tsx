import { useNavigation } from '@react-navigation/native';
import type { ComponentProps, ReactNode } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { colors } from '../colors/colors';
import { HelpButton } from '../header/HelpButton';
import { Loading } from '../loading/Loading';
import { interpolatedAnimationHandler, StickyHeader } from '../sticky-header/StickyHeader';
import { Title } from '../typography';

interface ListScreenProps<Item> extends Omit<FlatListProps<Item>, 'ListHeaderComponent' | 'onScroll'> {
  /** Shown above the list, and in the header once the list scrolls. */
  title: string;
  titleHint?: string;
  help: ComponentProps<typeof HelpButton>;
  /** The filters, below the title. */
  top: ReactNode;
  /** Whether a loading overlay covers the list. */
  isCovered?: boolean;
}

/** A screen with one list, such as orders, rewards or warranties. */
export function ListScreen<Item>({
  title,
  titleHint,
  help,
  top,
  isCovered = false,
  ...list
}: ListScreenProps<Item>) {
  const navigation = useNavigation();
  const scrolled = useSharedValue(0);
  return (
    <View style={styles.screen}>
      <StickyHeader
        headerTitle={title}
        accessibilityRole="header"
        onBackPress={navigation.goBack}
        rightButton={<HelpButton {...help} />}
        animationValue={scrolled}
      />
      <View style={styles.page}>
        <FlatList
          {...list}
          contentContainerStyle={styles.content}
          ListHeaderComponent={
            <View style={styles.top}>
              <Title size={2} role="heading" accessibilityHint={titleHint}>
                {title}
              </Title>
              {top}
            </View>
          }
          onScroll={interpolatedAnimationHandler(scrolled)}
          scrollEventThrottle={16}
        />
        <Loading isLoading={isCovered} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  page: { flex: 1 },
  // Lets the empty state fill the screen.
  content: { flexGrow: 1 },
  top: { gap: 16, padding: 16 },
});
