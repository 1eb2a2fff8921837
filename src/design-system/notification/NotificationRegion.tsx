/*
 * Draws one queue and works out how far each notification is shifted from the edge. The containers
 * report their measured heights, which are kept here by id, and every report leads to a render
 * with new offsets.
 */
import { useContext, useState } from 'react';
import { View } from 'react-native';
import { createStyles, useStyles } from '../theme/styles';
import type { Position } from './notificationTypes';
import { NotificationContainer } from './NotificationContainer';
import { NotificationContext } from './NotificationContext';

/** The notifications at one edge. The newest is at the edge itself, and the older ones are stacked behind it. */
export function NotificationRegion({ position }: { position: Position }) {
  const styles = useStyles(sheet);
  const queue = useContext(NotificationContext).queues[position];
  const [heights, setHeights] = useState<Partial<Record<string, number>>>({});

  if (!queue.length) return null;

  // With heights 40, 60 and 50, oldest first, the offsets are 110, 50 and 0. Exiting entries get
  // no offset and take no space, so the others close up at once. `filter` makes a copy, so
  // `reverse` leaves the queue in the state untouched.
  const offsets: typeof heights = {};
  let total = 0;
  for (const { id } of queue.filter(({ status }) => status !== 'exiting').reverse()) {
    offsets[id] = total;
    total += heights[id] ?? 0;
  }

  return (
    <View pointerEvents="box-none" style={styles.root}>
      {queue.map((entry) => (
        <NotificationContainer
          key={entry.id}
          {...entry}
          position={position}
          offsetSize={offsets[entry.id]}
          onHeightChanged={(height) => setHeights((others) => ({ ...others, [entry.id]: height }))}
        />
      ))}
    </View>
  );
}

const sheet = createStyles((theme) => ({
  root: { position: 'absolute', top: theme['unit-2'], bottom: theme['unit-2'], left: 0, right: 0 },
}));
