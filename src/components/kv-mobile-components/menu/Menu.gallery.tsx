import { useState } from 'react';
import { Modal, StyleSheet, Text } from 'react-native';
import { Button } from '@/design-system/button/Button';
import { Orvex } from '@/design-system/orvex/Orvex';
import { MenuContentRoot, type MenuSettings } from './MenuContentRoot';

const vehicleMenu = {
  title: '2019 Honda Civic Si',
  menuOptions: ['Set as Default', 'Edit Vehicle Details', 'Delete Vehicle', 'Cancel'],
  cancelIndex: 3,
};
const photoMenu = { menuOptions: ['Choose from Library', 'Take A Photo', 'Cancel'], cancelIndex: 2 };

function Example({ settings }: { settings: MenuSettings }) {
  const [isOpen, setIsOpen] = useState(false);
  const [answer, setAnswer] = useState('');
  return (
    <Orvex style={styles.example}>
      <Button onPress={() => setIsOpen(true)}>Open</Button>
      <Text>{answer}</Text>
      <Modal transparent visible={isOpen} onRequestClose={() => setIsOpen(false)}>
        <MenuContentRoot
          menuSettings={settings}
          highlightedOption="Delete Vehicle"
          onMenuItemPress={(index) => {
            setAnswer(`${answer} ${index}`);
            setIsOpen(false);
          }}
        />
      </Modal>
    </Orvex>
  );
}

const styles = StyleSheet.create({ example: { gap: 8 } });

export default {
  'with a title': <Example settings={vehicleMenu} />,
  'without one': <Example settings={photoMenu} />,
};
