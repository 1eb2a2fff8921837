/*
 * Exports ready-made elements under display names, to show the toolbar and the pinned bottom area
 * in their variants. The toolbars differ in which buttons, texts, logo or handle they get, and in
 * background and shadow. The other example places a button in `StickyBottom` over some text.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/button/Button';
import { KestrovaLogo } from '@/design-system/logos/KestrovaLogo';
import { Orvex } from '@/design-system/orvex/Orvex';
import { colors } from '../colors/colors';
import { Body, Caption } from '../typography';
import { ModalToolbar } from './ModalToolbar';
import { StickyBottom } from './StickyBottom';

/**
 * Does nothing, but must be passed: `ModalToolbar` draws a button only where it gets a handler.
 */
const press = () => {};

/**
 * `StickyBottom` is positioned absolutely and adds no height of its own, so `screen` sets a fixed
 * 320 to pin it in.
 */
const styles = StyleSheet.create({
  stack: { gap: 24, marginHorizontal: -16 },
  ground: { backgroundColor: colors.orange5 },
  text: { padding: 16 },
  screen: { height: 320, marginHorizontal: -16, backgroundColor: colors.gray1 },
});

export default {
  toolbars: (
    <View style={styles.stack}>
      <ModalToolbar title="Add Vehicle" onClose={press} />
      <ModalToolbar title="Checkout" subTitle="Step 2 of 3" onBack={press} onClose={press} />
      <ModalToolbar title="Choose the store where you want to pick up your order" onBack={press} />
      <ModalToolbar
        title="Reviews"
        subTitle={() => <Caption color={colors.stateGreen}>4.7 of 5</Caption>}
        onBack={press}
      />
      <ModalToolbar logo={{ svg: KestrovaLogo, size: 9 }} onClose={press} />
      <ModalToolbar onClose={press} />
      <ModalToolbar showHandle onClose={press} shouldDisplayShadow={false} closeIconColor={colors.gray9} />
      <View style={styles.ground}>
        <ModalToolbar transparent title="Rewards" onBack={press} shouldDisplayShadow={false} />
      </View>
    </View>
  ),
  'pinned to the bottom': (
    <View style={styles.screen}>
      <Orvex>
        <Body style={styles.text}>Brake pads, front and rear</Body>
        <StickyBottom>
          <Button size="large">Add to cart</Button>
        </StickyBottom>
      </Orvex>
    </View>
  ),
};
