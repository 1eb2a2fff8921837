/*
 * Draws the top of a picker step: the back button beside a `Choose …` heading with the choices so
 * far, and the children below that row. The heading is one accessible element, so its label and
 * description are read together. An effect ties the focus to `section`, and so the header can stay
 * mounted while the steps change.
 */
import { type ReactNode, useEffect, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components';
import { useAccessibilityFocus } from '@/components/kv-mobile-components/hooks/useAccessibilityFocus';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { describeBy } from '@/components/kv-mobile-components/utilities/describeBy';

interface PickerHeaderProps {
  /**
   * Completes the heading: `Year` gives `Choose Year`.
   */
  section: string;
  /** The choices so far. */
  subtitle: string;
  backButton: ReactNode;
  children: ReactNode;
}

/** Shows what to choose. Each step moves the focus of screen readers here. */
export function PickerHeader({ section, subtitle, backButton, children }: PickerHeaderProps) {
  const { top } = useSafeAreaInsets();
  // Links the caption to the heading that it describes. The id differs for each mounted header, so
  // two of them can't point to each other's caption.
  const chosenId = useId();
  const [title, focusOnTitle] = useAccessibilityFocus();
  // Runs after the first render and again when `section` changes. A new `subtitle` alone doesn't
  // move the focus.
  useEffect(focusOnTitle, [focusOnTitle, section]);

  // An empty `subtitle` leaves out both the caption and the description, so the heading doesn't
  // refer to a caption that isn't there.
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.row}>
        {backButton}
        <View
          ref={title}
          accessible
          role="heading"
          aria-label={`Choose ${section}`}
          {...(!!subtitle && describeBy(chosenId, subtitle))}
          style={styles.title}
        >
          <Title semiBold style={styles.choose}>{`Choose ${section}`}</Title>
          {!!subtitle && (
            <Caption id={chosenId} numberOfLines={1} color={colors.gray4} style={styles.subtitle}>
              {subtitle}
            </Caption>
          )}
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.gray2,
  },
  title: {
    flex: 1,
    minHeight: 56,
    justifyContent: 'center',
    paddingRight: 16,
    // The focus is only for screen readers. Without an outline style, browsers ignore the white outline color.
    outlineStyle: 'solid',
    outlineColor: colors.transparent,
  },
  choose: { fontSize: 17 },
  subtitle: { fontSize: 14, lineHeight: 20 },
});
