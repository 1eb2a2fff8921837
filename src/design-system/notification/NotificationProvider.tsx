/*
 * Holds the notification queues for the app and draws them in an overlay over the children. A call
 * to `add`, `show`, `hide` or `remove` becomes a reducer action, and the new queues reach the
 * regions through `NotificationContext`. The operations also have a context of their own, whose
 * value stays the same when the queues change, so a component that just triggers notifications
 * needn't render again with each one.
 */
import { type ReactNode, useMemo, useReducer, useRef } from 'react';
import { View } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { positions } from './notificationTypes';
import {
  defaultContextData,
  NotificationContext,
  type NotificationOperations,
  NotificationOperationsContext,
} from './NotificationContext';
import { notificationReducer } from './notificationReducer';
import { NotificationRegion } from './NotificationRegion';

interface NotificationProviderProps {
  /** Distances to the edges of the screen that differ from the safe area. */
  insets?: Partial<EdgeInsets>;
  children?: ReactNode;
}

/** Shows notifications above its children. It must be inside `Orvex`. */
export function NotificationProvider({ insets, children }: NotificationProviderProps) {
  const [queues, dispatch] = useReducer(notificationReducer, defaultContextData.queues);
  // A ref, so that two `add` calls before the next render still get different ids, and counting
  // causes no render.
  const lastId = useRef(0);
  const safeArea = useSafeAreaInsets();

  // The empty dependency list is sound because `dispatch` and the ref keep their identity between
  // renders.
  const operations = useMemo<NotificationOperations>(
    () => ({
      add: (notificationProps) => {
        lastId.current += 1;
        const id = `__qz-notification-${lastId.current}`;
        dispatch({ type: 'add', payload: { notificationProps, id } });
        return id;
      },
      show: (id) => dispatch({ type: 'show', payload: { id } }),
      hide: (id) => dispatch({ type: 'hide', payload: { id } }),
      remove: (id) => dispatch({ type: 'remove', payload: { id } }),
    }),
    [],
  );
  const context = useMemo(() => ({ queues, ...operations }), [queues, operations]);

  return (
    <NotificationOperationsContext value={operations}>
      <NotificationContext value={context}>
        {children}
        <View pointerEvents="box-none" style={{ position: 'absolute', ...safeArea, ...insets }}>
          {positions.map((position) => (
            <NotificationRegion key={position} position={position} />
          ))}
        </View>
      </NotificationContext>
    </NotificationOperationsContext>
  );
}
