import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { PUBLIC_SITE } from '@/core/constants/retailer';
import { advice, blogImage, howTo } from '../../components/drawings/pictures';

const cards = [
  { label: 'How-To’s', picture: howTo, path: '/diy/how-to' },
  { label: 'Trustworthy Advice', picture: advice, path: '/diy/trustworthy-advice' },
];

export function BlogLinks() {
  const navigation = useNavigation();
  const isStacked = useIsStacked();
  const open = (path: string) => openInAppBrowser({ url: `${PUBLIC_SITE}${path}`, navigation });
  return (
    <View style={styles.block}>
      <View>
        <Title size={3} role="heading">
          Kestrova Blog
        </Title>
        <Caption>Advice & How-To’s</Caption>
      </View>
      <Pressable role="link" onPress={() => open('/diy')} style={styles.box}>
        {!isStacked && <Image source={blogImage} style={styles.background} resizeMode="cover" />}
        <View style={[styles.text, !isStacked && styles.besidePicture]}>
          <Body size={2}>
            Browse hundreds of articles with tips on automotive jobs, part functions, and troubleshooting.
          </Body>
          <Body size={2} underline color={colors.stateBlue}>
            Check Out Our Blog
          </Body>
        </View>
      </Pressable>
      <View style={[styles.row, isStacked && styles.column]}>
        {cards.map(({ label, picture, path }) => (
          <Pressable
            key={path}
            role="link"
            onPress={() => open(path)}
            style={[styles.box, !isStacked && styles.card]}
          >
            <Image source={picture} style={styles.picture} resizeMode="cover" />
            <Body size={2} style={styles.label}>
              {label}
            </Body>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, marginTop: 8 },
  box: { overflow: 'hidden', borderWidth: 1, borderRadius: 8, borderColor: colors.gray8 },
  // The picture is cut off at the left, where it is white.
  background: {
    position: 'absolute',
    right: 0,
    width: 'auto',
    minWidth: '100%',
    height: '100%',
    aspectRatio: 18 / 7,
  },
  text: { gap: 8, padding: 16 },
  besidePicture: { paddingRight: '40%' },
  row: { flexDirection: 'row', gap: 16 },
  column: { flexDirection: 'column' },
  card: { flex: 1 },
  picture: { width: '100%', height: 96 },
  label: { padding: 12, textAlign: 'center' },
});
