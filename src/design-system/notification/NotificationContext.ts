import { createContext, useContext, useMemo } from 'react';
import type { NotificationQueues, ShownNotificationProps } from './notificationReducer';

export interface NotificationOperations {
  /** Queues a notification and gives its id at once. */
  add: (notificationProps: ShownNotificationProps) => string;
  show: (id: string) => void;
  /** Starts its exit. */
  hide: (id: string) => void;
  remove: (id: string) => void;
}

const fail = () => {
  throw new Error(
    "Couldn't find the notification context. Is your app wrapped in `NotificationProvider` component?",
  );
};
const operations: NotificationOperations = { add: fail, show: fail, hide: fail, remove: fail };

export const defaultContextData = { queues: { top: [], bottom: [] } as NotificationQueues, ...operations };

export const NotificationContext = createContext(defaultContextData);
/** The operations alone, which never change: whoever shows notifications needn't redraw with each of them. */
export const NotificationOperationsContext = createContext(operations);

export function useNotification() {
  const { add, hide } = useContext(NotificationOperationsContext);
  return useMemo(() => ({ show: add, hide }), [add, hide]);
}
