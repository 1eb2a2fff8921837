import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../colors/colors';
import { Body, Caption, Subtitle, Title } from '../typography';
import { CollapsibleSection } from './CollapsibleSection';
import { KVCard, KVPressableCard } from './KVCard';
import { KVDivider } from './KVDivider';
import { KVRadioButton } from './KVRadioButton';
import { Switch } from './Switch';

const styles = StyleSheet.create({
  stack: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  heading: { alignItems: 'center', gap: 4, padding: 16 },
  text: { padding: 16, paddingBottom: 4 },
});
const ignore = () => {};

function Payment() {
  const [chosen, setChosen] = useState('card');
  const header = (id: string, text: string) => () => (
    <View style={styles.row}>
      <KVRadioButton active={chosen === id} onPress={() => setChosen(id)} />
      <Body size={1}>{text}</Body>
    </View>
  );
  return (
    <View style={styles.stack}>
      <CollapsibleSection
        renderHeader={header('card', 'Credit card')}
        isSelected={chosen === 'card'}
        onSelect={() => setChosen('card')}
      >
        <Body>Visa ending in 4242, valid until 08/28. Your card is charged when the order ships.</Body>
      </CollapsibleSection>
      <CollapsibleSection
        renderHeader={header('store', 'Pay in store')}
        isSelected={chosen === 'store'}
        onSelect={() => setChosen('store')}
      />
      <CollapsibleSection
        disabled
        isSelected
        renderHeader={() => <Body color={colors.gray3}>Gift card</Body>}
      >
        <Body>Never shown</Body>
      </CollapsibleSection>
    </View>
  );
}

function Switches() {
  const [isOn, setIsOn] = useState(true);
  return (
    <View style={styles.row}>
      <Switch value={isOn} onValueChange={setIsOn} accessibilityLabel="Email Reminders" />
      <Switch value={!isOn} onValueChange={(next) => setIsOn(!next)} accessibilityLabel="Text messages" />
      <Switch disabled accessibilityLabel="Calls" />
    </View>
  );
}

export default {
  cards: (
    <>
      <KVCard>
        <View style={styles.heading}>
          <Title>FEATURED CATEGORIES</Title>
          <KVDivider />
        </View>
      </KVCard>
      <KVPressableCard onPress={ignore} accessibilityLabel="My store">
        <View style={styles.text}>
          <Subtitle size={2}>4210 Harbor Road, Maple Falls</Subtitle>
          <Caption>Open until 9 PM. Pickup in 30 minutes.</Caption>
        </View>
      </KVPressableCard>
    </>
  ),
  'payment options': <Payment />,
  'radio buttons': (
    <View style={styles.row}>
      <KVRadioButton />
      <KVRadioButton active />
      <KVRadioButton disabled />
      <KVRadioButton disabled active />
    </View>
  ),
  switches: <Switches />,
};
