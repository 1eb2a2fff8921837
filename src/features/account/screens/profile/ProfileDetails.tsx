/*
 * Draws a titled group of profile details and the rows in it, where each row shows one detail
 * beside a link to change it. Nothing here keeps state or saves anything. A press reports the
 * click to analytics and then hands the row's mode to the parent, which decides what opens.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics';
import { colors, LinkButton } from '@/components/kv-mobile-components';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { getFormName, type Mode } from '../../state/modes';

/** A titled group of profile details. */
export const ProfileDetailsBlock = ({
  headerTitle,
  children,
}: {
  headerTitle: string;
  children: ReactNode;
}) => (
  <View style={styles.block}>
    <Title size={4} role="heading" style={styles.header}>
      {headerTitle}
    </Title>
    {children}
  </View>
);

interface ProfileDetailsSectionProps {
  headerTitle: string;
  detailText: string;
  onEditPress: (mode: Mode) => void;
  /**
   * Handed back unchanged through `onEditPress`, and also names the form in the analytics event.
   */
  mode: Mode;
  /**
   * Leaves out the bottom line that otherwise separates this row from the next.
   */
  isLastSection?: boolean;
}

/** One detail of the profile, with a link to edit it. */
export function ProfileDetailsSection({
  headerTitle,
  detailText,
  onEditPress,
  mode,
  isLastSection = false,
}: ProfileDetailsSectionProps) {
  // An empty text means that the detail isn't set, so its line is left out as well. With the title
  // "Email" and an empty text, screen readers get "Add Email" instead of "Edit Email".
  const action = detailText ? 'Edit' : 'Add';
  return (
    <View style={[styles.section, !isLastSection && styles.line]}>
      <View style={styles.texts}>
        <Body size={3} color={colors.gray5}>
          {headerTitle}
        </Body>
        {!!detailText && <Body>{detailText}</Body>}
      </View>
      <LinkButton
        title={action}
        color={colors.black}
        accessibilityLabel={`${action} ${headerTitle}`}
        accessibilityRole="button"
        style={styles.link}
        onPress={() => {
          trackEvent('My Profile Edit', { form_name: getFormName(mode) });
          onEditPress(mode);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: colors.white },
  header: { paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16 },
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    marginHorizontal: 16,
    paddingVertical: 8,
  },
  line: { borderBottomWidth: 1, borderBottomColor: colors.gray2 },
  texts: { flex: 1, gap: 2 },
  link: { justifyContent: 'center', minHeight: 44, paddingLeft: 16 },
});
