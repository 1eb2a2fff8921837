import { registerRootComponent } from 'expo';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import {
  Image as PlainImage,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  Text as PlainText,
  View as PlainView,
} from 'react-native';
import { Button, Checkmark, Icon, Image, Text, View } from '@/design-system';
import { Path, Svg } from '@/platform/svg';

/**
 * A product tile, made of the design system and, as the baseline, of React Native's own elements. The page mounts and
 * re-renders them in turn, and puts the milliseconds into `tileTimes`.
 */
interface TileProps {
  price: string;
}

const picture: ImageSourcePropType = require('../../assets/images/adaptive-icon.png');
const stars = [1, 2, 3, 4, 5];
const deliveryTexts = ['Free pickup today', 'Delivery in 2 hours', 'Ships by Thursday'];

const KitTile = ({ price }: TileProps) => (
  <View padding={12} gap={2} borderColor="200" borderRadius="small">
    <Image source={picture} alt="Brake pads" width={120} height={120} />
    <Text variant="main-body" maxLines={2}>
      Ceramic front brake pads
    </Text>
    <View direction="row" gap={1}>
      {stars.map((star) => (
        <Icon key={star} svg={Checkmark} size={4} color="accent" />
      ))}
      <Text variant="small-body">(123)</Text>
    </View>
    <View direction="row" align="end" gap={2}>
      <Text size="150" weight="bold">
        {price}
      </Text>
      <Text variant="small-body" decoration="line-through" color="500">
        $64.99
      </Text>
    </View>
    <View direction="row" gap={1}>
      {['Best seller', 'Fits'].map((badge) => (
        <View key={badge} backgroundColor="success" padding={[2, 4]} borderRadius="small">
          <Text variant="subtitle-bold">{badge}</Text>
        </View>
      ))}
    </View>
    {deliveryTexts.map((text) => (
      <View key={text} direction="row" align="center" gap={2}>
        <Icon svg={Checkmark} size={4} color="success" />
        <Text variant="small-body">{text}</Text>
      </View>
    ))}
    <Button>Add to cart</Button>
  </View>
);

const PlainIcon = ({ color }: { color: string }) => (
  <Svg aria-hidden width={16} height={16} viewBox="0 0 24 24" color={color}>
    <Path d="M5 12l5 5L20 7" fill="none" stroke="currentColor" strokeWidth={2.5} />
  </Svg>
);

const PlainTile = ({ price }: TileProps) => (
  <PlainView style={styles.tile}>
    <PlainImage source={picture} aria-label="Brake pads" style={styles.picture} />
    <PlainText numberOfLines={2} style={styles.title}>
      Ceramic front brake pads
    </PlainText>
    <PlainView style={styles.row}>
      {stars.map((star) => (
        <PlainIcon key={star} color="#F26100" />
      ))}
      <PlainText style={styles.small}>(123)</PlainText>
    </PlainView>
    <PlainView style={styles.row}>
      <PlainText style={styles.price}>{price}</PlainText>
      <PlainText style={styles.old}>$64.99</PlainText>
    </PlainView>
    <PlainView style={styles.row}>
      {['Best seller', 'Fits'].map((badge) => (
        <PlainView key={badge} style={styles.badge}>
          <PlainText style={styles.badgeText}>{badge}</PlainText>
        </PlainView>
      ))}
    </PlainView>
    {deliveryTexts.map((text) => (
      <PlainView key={text} style={styles.row}>
        <PlainIcon color="#0B7A3E" />
        <PlainText style={styles.small}>{text}</PlainText>
      </PlainView>
    ))}
    <Pressable role="button" style={styles.button}>
      <PlainText style={styles.label}>Add to cart</PlainText>
    </Pressable>
  </PlainView>
);

const styles = StyleSheet.create({
  tile: { padding: 12, gap: 8, borderWidth: 1, borderColor: '#D6D6D6', borderRadius: 4 },
  picture: { width: 120, height: 120 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { fontSize: 14, lineHeight: 17.5 },
  small: { fontSize: 12, lineHeight: 15 },
  price: { fontSize: 24, fontWeight: '700' },
  old: { fontSize: 12, color: '#767676', textDecorationLine: 'line-through' },
  badge: { paddingVertical: 2, paddingHorizontal: 4, borderRadius: 4, backgroundColor: '#0B7A3E' },
  badgeText: { fontSize: 10, fontWeight: '700', color: '#FFFFFF' },
  button: { minHeight: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: '#202124' },
  label: { fontSize: 14, textTransform: 'uppercase', color: '#FFFFFF' },
});

const ROUNDS = 30;
const tiles: [name: string, tile: ComponentType<TileProps>][] = [
  ['shop', KitTile],
  ['baseline', PlainTile],
];
const times: Record<string, number[]> = {};
let start = 0;

/** Each even step mounts a tile, and the odd step after it re-renders the tile. */
function Timed({ step }: { step: number }) {
  const round = Math.floor(step / 2);
  const [name, Tile] = tiles[round % tiles.length] ?? ['', KitTile];
  useLayoutEffect(() => {
    document.body.getBoundingClientRect(); // includes the browser's styles and layout in the time
    (times[`${name} ${step % 2 ? 'redrawn' : 'mounted'}`] ??= []).push(performance.now() - start);
  }, [name, step]);
  return <Tile key={round} price={`$${step}.99`} />;
}

registerRootComponent(function Bench() {
  const [step, setStep] = useState(0);
  useEffect(() => {
    if (step === 2 * tiles.length * ROUNDS) Object.assign(globalThis, { tileTimes: times });
    else
      setTimeout(() => {
        start = performance.now();
        setStep(step + 1);
      });
  }, [step]);
  return <Timed step={step} />;
});
