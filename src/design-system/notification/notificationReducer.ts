/*
 * Computes the next queues for each action without changing the old ones. An entry is appended as
 * `entering`, becomes `entered` through `show` and `exiting` through `hide`, and leaves its queue
 * with `remove`.
 */
import type { Position, timeouts } from './notificationTypes';
import type { NotificationProps } from './Notification';

/** The props of a queued notification. */
export interface QueuedNotificationProps extends NotificationProps {
  /** A number is in milliseconds; with 0 the notification never hides by itself. */
  timeout?: keyof typeof timeouts | number;
}

export interface ShownNotificationProps extends QueuedNotificationProps {
  position?: Position;
}

export interface QueuedNotification {
  id: string;
  notificationProps: QueuedNotificationProps;
  status: 'entering' | 'entered' | 'exiting';
}

/** For each edge of the screen, oldest first. */
export type NotificationQueues = Record<Position, QueuedNotification[]>;

export type NotificationAction =
  | { type: 'add'; payload: { notificationProps: ShownNotificationProps; id: string } }
  | { type: 'show' | 'hide' | 'remove'; payload: { id: string } };

export function notificationReducer(
  queues: NotificationQueues,
  { type, payload }: NotificationAction,
): NotificationQueues {
  // These actions carry an id but no position, so both queues are searched. An unknown id changes
  // no entry.
  const updateBoth = (update: (queue: QueuedNotification[]) => QueuedNotification[]) => ({
    top: update(queues.top),
    bottom: update(queues.bottom),
  });
  const setStatus = (status: QueuedNotification['status']) =>
    updateBoth((queue) => queue.map((entry) => (entry.id === payload.id ? { ...entry, status } : entry)));

  switch (type) {
    case 'add': {
      // The position is taken out of the stored props, because the queue that holds the entry
      // already tells it.
      const { position = 'bottom', ...notificationProps } = payload.notificationProps;
      const notification = { id: payload.id, notificationProps, status: 'entering' as const };
      return { ...queues, [position]: [...queues[position], notification] };
    }
    case 'show':
      return setStatus('entered');
    // The entry stays in the queue, so it is still rendered while it exits. `remove` has to follow
    // to drop it.
    case 'hide':
      return setStatus('exiting');
    case 'remove':
      return updateBoth((queue) => queue.filter(({ id }) => id !== payload.id));
  }
}
