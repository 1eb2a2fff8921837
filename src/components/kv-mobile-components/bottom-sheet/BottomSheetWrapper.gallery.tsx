import { useNavigation } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Button } from '@/design-system/button/Button';
import { Orvex } from '@/design-system/orvex/Orvex';
import { colors } from '../colors/colors';
import { bottomSheetInterpolator, BottomSheetWrapper } from './BottomSheetWrapper';
import { TitledSheet } from './SheetScrollView';

type Frame = Partial<ComponentProps<typeof BottomSheetWrapper>>;

const sheetOptions: StackNavigationOptions = {
  detachPreviousScreen: false,
  cardStyleInterpolator: bottomSheetInterpolator,
  cardOverlayEnabled: true,
  gestureEnabled: true,
  gestureDirection: 'vertical',
  gestureResponseDistance: 1000,
  cardStyle: { backgroundColor: colors.transparent },
};

function Routes({ content, ...frame }: Frame & { content: ReactNode }) {
  const { height } = useWindowDimensions();
  const [{ Navigator, Screen }] = useState(() => createStackNavigator());
  const [{ Page, Sheet }] = useState(() => ({
    Page: () => {
      const { navigate } = useNavigation<{ navigate: (name: string) => void }>();
      return (
        <View style={styles.page}>
          <Button onPress={() => navigate('Sheet')}>Open</Button>
          <Text>The screen below</Text>
        </View>
      );
    },
    Sheet: ({ navigation }: { navigation: ComponentProps<typeof BottomSheetWrapper>['navigation'] }) => (
      <BottomSheetWrapper {...frame} navigation={navigation}>
        {content}
      </BottomSheetWrapper>
    ),
  }));
  return (
    <GestureHandlerRootView style={[styles.screen, { height }]}>
      <Orvex>
        <Navigator screenOptions={{ headerShown: false, animation: 'default' }}>
          <Screen name="Page" component={Page} />
          <Screen
            name="Sheet"
            component={Sheet}
            options={{ ...sheetOptions, gestureEnabled: frame.gestureEnabled ?? true }}
          />
        </Navigator>
      </Orvex>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, overflow: 'hidden' },
  page: { padding: 16, gap: 16 },
  content: { padding: 16, paddingTop: 0, gap: 16 },
  line: { fontSize: 16, lineHeight: 40 },
  field: { height: 48, paddingHorizontal: 12, borderWidth: 1, borderColor: colors.gray9, borderRadius: 4 },
});

const parts = Array.from({ length: 40 }, (_, index) => (
  <Text key={index} style={styles.line}>
    Brake pad {index + 1}
  </Text>
));

export default {
  short: (
    <Routes
      content={
        <TitledSheet title="Delivery">
          <Text>Free for orders over $35.</Text>
        </TitledSheet>
      }
    />
  ),
  'longer than the screen': (
    <Routes content={<ScrollView contentContainerStyle={styles.content}>{parts}</ScrollView>} />
  ),
  'with a field': (
    <Routes
      isKeyboardAware
      content={
        <View style={styles.content}>
          <TextInput placeholder="Rewards ID" aria-label="Rewards ID" style={styles.field} />
        </View>
      }
    />
  ),
  'closed by its own button only': (
    <Routes
      hideCloseButton
      gestureEnabled={false}
      hardwareBackEnabled={false}
      content={
        <View style={styles.content}>
          <Text>The terms of the programme have changed.</Text>
        </View>
      }
    />
  ),
};
