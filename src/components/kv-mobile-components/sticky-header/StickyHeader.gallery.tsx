/*
 * Supplies named sample screens with a header above a page of 20 lines. The props of a sample are
 * handed on unchanged as `header`, and the page repeats `headerTitle` as its heading.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../colors/colors';
import { Body, Title } from '../typography';
import { ScrollScreen } from './ScrollScreen';

const Screen = (header: ComponentProps<typeof ScrollScreen>['header']) => (
  <View style={styles.screen}>
    <ScrollScreen header={header} isCovered={false} contentContainerStyle={styles.content}>
      <Title size={2}>{header.headerTitle}</Title>
      {Array.from({ length: 20 }, (_, index) => (
        <Body key={index}>Oil change {index + 1}</Body>
      ))}
    </ScrollScreen>
  </View>
);

/**
 * The 20 gaps of 12 points between the heading and the lines already add up to 240, the height of
 * the frame, so the page has something to scroll.
 */
const styles = StyleSheet.create({
  screen: { height: 240, borderWidth: 1, borderColor: colors.gray2 },
  content: { padding: 16, gap: 12 },
});

export default {
  'fades in': <Screen headerTitle="My Garage" onBackPress={() => {}} />,
  'with two lines': (
    <Screen headerTitle="2019 Honda Civic" headerSubtitle="Service history" onBackPress={() => {}} isModal />
  ),
  'longer than its room': (
    <Screen headerTitle="2021 Mercedes-Benz Sprinter 2500 High Roof" staticTitle onBackPress={() => {}} />
  ),
  'always there': (
    <Screen
      headerTitle="Order #8820 1174 of 12 October"
      staticTitle
      rightButton={<View />}
      onBackPress={() => {}}
    />
  ),
};
