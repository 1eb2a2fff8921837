import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Button } from '@/design-system/button/Button';
import { Orvex } from '@/design-system/orvex/Orvex';
import { ActionMenu } from './ActionMenu';

function Example({ title, options }: { title?: string; options: string[] }) {
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState('');
  return (
    <Orvex style={styles.example}>
      <Button onPress={() => setIsOpen(true)}>Open</Button>
      <Text>{chosen}</Text>
      {isOpen && (
        <ActionMenu
          title={title}
          actions={Object.fromEntries(options.map((option) => [option, () => setChosen(option)]))}
          highlightedOption="Delete Vehicle"
          onClose={() => setIsOpen(false)}
        />
      )}
    </Orvex>
  );
}

const styles = StyleSheet.create({ example: { gap: 8 } });

export default {
  'with a title': (
    <Example
      title="2019 Honda Civic Si"
      options={['Set as Default', 'Edit Vehicle Details', 'Delete Vehicle']}
    />
  ),
  'without one': <Example options={['Choose from Library', 'Take A Photo']} />,
};
