import { createContext, useContext, useMemo } from 'react';
import type { NotificationQueues, ShownNotificationProps } from './notificationReducer';

export interface NotificationOperations {
  /** Queues a notification and returns its id. */
  add: (notificationProps: ShownNotificationProps) => string;
  show: (id: string) => void;
  /** Starts the exit animation. */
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
/** Only the operations, which never change. So their users don't render again with each notification. */
export const NotificationOperationsContext = createContext(operations);

export function useNotification() {
  const { add, hide } = useContext(NotificationOperationsContext);
  return useMemo(() => ({ show: add, hide }), [add, hide]);
}
