/*
 * Builds the stack options of the weekly ad by laying a visible header and a fixed title over the
 * shared screen options.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Title } from '@/components/kv-mobile-components/typography';
import { getScreenOptions } from '../stack/getScreenOptions';

const TITLE = 'Deals & Savings';

/** The header of the weekly ad, which is in two tabs. */
export const getStoreSavingsScreenOptions = ({
  navigation,
}: {
  navigation: Parameters<typeof getScreenOptions>[0];
}): StackNavigationOptions => ({
  ...getScreenOptions(navigation),
  headerShown: true,
  title: TITLE,
  // Replaces only what the header draws; `title` remains as the plain text of the screen's name.
  headerTitle: () => (
    <Title size={4} role="heading">
      {TITLE}
    </Title>
  ),
});
