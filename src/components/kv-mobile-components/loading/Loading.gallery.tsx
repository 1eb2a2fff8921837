import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';
import { colors } from '../colors/colors';
import { Body } from '../typography';
import ContentLoader from './ContentLoader';
import { CustomIndicator } from './CustomIndicator';
import { Loading } from './Loading';
import { LoadingOverlay } from './LoadingOverlay';

const styles = StyleSheet.create({
  screen: { height: 160, padding: 16, borderWidth: 1, borderColor: colors.gray2 },
  button: { padding: 12, backgroundColor: colors.gray1 },
});

const lines = 'Ceramic pads, front axle. '.repeat(12);

function Busy() {
  const [isLoading, setIsLoading] = useState(false);
  const start = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 3000);
  };
  return (
    <>
      <Pressable role="button" onPress={start} style={styles.button}>
        <Text>Dim the screen for three seconds</Text>
      </Pressable>
      <LoadingOverlay loading={isLoading} />
    </>
  );
}

const shapes = (
  <>
    <Rect x="0" y="0" width="96" height="96" rx="3" />
    <Rect x="112" y="4" width="220" height="16" rx="3" />
    <Rect x="112" y="30" width="160" height="12" rx="3" />
    <Rect x="112" y="72" width="80" height="24" rx="3" />
  </>
);

export default {
  'over a screen': (
    <View style={styles.screen}>
      <Body>{lines}</Body>
      <Loading isLoading />
    </View>
  ),
  'over a video': (
    <View style={styles.screen}>
      <Loading isLoading style={{ backgroundColor: colors.black }} />
    </View>
  ),
  alone: <CustomIndicator />,
  overlay: <Busy />,
  'skeletons, the first one still': (
    <>
      <ContentLoader height={112}>{shapes}</ContentLoader>
      <ContentLoader height={112} animate>
        {shapes}
      </ContentLoader>
      <ContentLoader height={64} width="100%" animate>
        <Circle cx="24" cy="24" r="24" />
        <Rect x="64" y="16" width="60%" height="16" rx="3" />
      </ContentLoader>
    </>
  ),
};
