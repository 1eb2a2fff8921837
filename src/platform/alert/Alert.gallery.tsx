/*
 * Offers alert cases to try by hand: two in a row, long texts, and an alert over an open modal.
 * The buttons only add to the shared queue, and the `AlertHost` beside them shows its entries.
 */
import { useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { AlertHost, showAlert } from '.';

const Button = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.button}>
    <Text>{text}</Text>
  </Pressable>
);

/**
 * One press queues both, so the second waits until the first is answered.
 */
const twoInARow = () => {
  showAlert('Kestrova', 'Something went wrong');
  showAlert('Remove vehicle?', '2019 Honda Civic EX will leave your garage.', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Remove', style: 'destructive' },
  ]);
};

/**
 * The title has more than 40 characters, so a phone shows it as the message.
 */
const long = () =>
  showAlert('Allow Kestrova to use the camera so that you can scan barcodes in the shop', '', [
    { text: 'Not now' },
    { text: "Don't ask again" },
    { text: 'Open settings' },
  ]);

/**
 * The host is outside this modal, yet its alert must appear on top.
 */
function OverModal() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button text="Open a modal" onPress={() => setOpen(true)} />
      <Modal transparent visible={open} onRequestClose={() => setOpen(false)}>
        <View style={styles.modal}>
          <Button text="Alert over the modal" onPress={twoInARow} />
        </View>
      </Modal>
    </>
  );
}

const Examples = () => (
  <View>
    <Button text="Two alerts in a row" onPress={twoInARow} />
    <Button text="Long texts" onPress={long} />
    <OverModal />
    <AlertHost />
  </View>
);

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center' },
  modal: { margin: 40, padding: 40, backgroundColor: '#FFFFFF' },
});

export default { alerts: <Examples /> };
