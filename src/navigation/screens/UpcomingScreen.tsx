/*
 * Builds a placeholder from the route alone: its name becomes the title, and its place in the
 * stack decides about the back button.
 */
import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/button/Button';
import { ScreenMessage } from './ScreenMessage';
import { toTitle } from './toTitle';

/** Stands in for every screen whose feature isn't built yet. */
export function UpcomingScreen() {
  const { name } = useRoute();
  const navigation = useNavigation();
  // At index 0 this navigator has no earlier screen, so the button is left out.
  const isFirst = useNavigationState((state) => state.index === 0);
  return (
    <View style={styles.root}>
      <ScreenMessage title={toTitle(name)} text="We're still working on this part of the app.">
        {!isFirst && (
          <Button variant="secondary" onPress={navigation.goBack}>
            Go back
          </Button>
        )}
      </ScreenMessage>
    </View>
  );
}

const styles = StyleSheet.create({ root: { flexGrow: 1 } });
