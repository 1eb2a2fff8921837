import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/button/Button';
import { NotificationProvider } from '@/design-system/notification/NotificationProvider';
import { Orvex } from '@/design-system/orvex/Orvex';
import { useOrvexSnackbar } from './useOrvexSnackbar';

function Buttons() {
  const { showSnackbar } = useOrvexSnackbar();
  return (
    <View style={styles.buttons}>
      <Button
        onPress={() =>
          showSnackbar({ text: 'You are now shopping for 2019 Honda Civic', hapticFeedback: true })
        }
      >
        Clear of the tabs
      </Button>
      <Button onPress={() => showSnackbar({ text: 'Saved', style: { marginBottom: 20 } })}>
        At the bottom
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { height: 400 }, buttons: { gap: 8 } });

export default {
  snackbars: (
    <View style={styles.screen}>
      <Orvex>
        <NotificationProvider>
          <Buttons />
        </NotificationProvider>
      </Orvex>
    </View>
  ),
};
