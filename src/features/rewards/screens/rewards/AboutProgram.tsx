/*
 * Draws a grey band with one pressable row per entry of `LINKS`, in the order of that array, and a
 * feedback link after them. A press hands the entry's `webUrl`, together with this component's
 * `navigation`, to `openInAppBrowser`. No state is kept here, so a row is added or changed in the
 * data alone.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { FeedbackButton } from '@/analytics/feedback/FeedbackButton';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { LINKS } from './programLinks';

/** Links to the rules of the rewards programme and to customer service. */
export function AboutProgram() {
  const navigation = useNavigation();
  return (
    <View style={styles.band}>
      <Title size={4} role="heading">
        About The Program
      </Title>
      {LINKS.map(({ title, subtitle, Icon, webUrl }) => (
        <Pressable
          key={title}
          role="button"
          onPress={() => openInAppBrowser({ url: webUrl, navigation })}
          style={styles.link}
        >
          {Icon}
          <View style={styles.texts}>
            <Body bold>{title}</Body>
            <Body>{subtitle}</Body>
          </View>
        </Pressable>
      ))}
      <FeedbackButton type="link" />
    </View>
  );
}

/**
 * `flex: 1` on `texts` limits the text to the width that the icon leaves, so a long subtitle wraps
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  band: { gap: 12, padding: 16, paddingBottom: 24, backgroundColor: colors.gray1 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
});
