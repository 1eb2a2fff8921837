import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { LinkButton } from '@/components/kv-mobile-components';
import { Switch } from '@/components/kv-mobile-components/cards/Switch';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';

interface SddTextUpdateProps {
  sddTextUpdateSelection: boolean;
  setSddTextUpdateSelection: (isWanted: boolean) => void;
}

/** Offers text messages about a same-day delivery. */
export function SddTextUpdate({ sddTextUpdateSelection, setSddTextUpdateSelection }: SddTextUpdateProps) {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Subtitle role="heading">Receive delivery update via text</Subtitle>
        <Body>Send me text message updates for my Same Day Delivery order. Phone must be text enabled</Body>
        <View style={styles.link}>
          <LinkButton
            title="Learn more"
            accessibilityRole="button"
            testID="learn-more-button"
            onPress={() => navigation.navigate('SddTextUpdateBottomSheet')}
          />
        </View>
      </View>
      <Switch
        aria-label="Receive delivery update via text"
        value={sddTextUpdateSelection}
        onValueChange={setSddTextUpdateSelection}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  texts: { flex: 1, maxWidth: 290 },
  link: { alignSelf: 'flex-start' },
});
