import { NavigationContainer } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { Orvex } from '@/design-system/orvex/Orvex';
import { colors } from '../colors/colors';
import { Body, Title } from '../typography';
import { interpolatedAnimationHandler, StickyHeader } from './StickyHeader';

/** A screen that scrolls below its header. */
function Screen(header: ComponentProps<typeof StickyHeader>) {
  const animationValue = useSharedValue(0);
  return (
    <Provider store={store}>
      <View style={styles.screen}>
        <Orvex>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <StickyHeader {...header} animationValue={animationValue} />
            <ScrollView
              onScroll={interpolatedAnimationHandler(animationValue)}
              scrollEventThrottle={16}
              contentContainerStyle={styles.content}
            >
              <Title size={2}>{header.headerTitle}</Title>
              {Array.from({ length: 20 }, (_, index) => (
                <Body key={index}>Oil change {index + 1}</Body>
              ))}
            </ScrollView>
          </NavigationContainer>
        </Orvex>
      </View>
    </Provider>
  );
}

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
