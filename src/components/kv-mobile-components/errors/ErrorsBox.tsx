import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { setAnalyticsError } from '@/analytics/reporting/screenState';
import type { ScreenError } from '@/core/store/errors';
import KVMessageTile from '../elements/KVMessageTile';

interface ErrorsBoxProps {
  errors: readonly ScreenError[];
  /** Replaces the default margins of each tile. */
  style?: StyleProp<ViewStyle>;
}

/** Shows the errors of a screen. The next screen view event reports the last message. */
export default function ErrorsBox({ errors, style = styles.tile }: ErrorsBoxProps) {
  const lastMessage = errors.at(-1)?.message;
  useEffect(() => {
    if (lastMessage !== undefined) setAnalyticsError(lastMessage);
  });
  return errors.map(({ id, message }) => (
    <KVMessageTile key={id} type="error" message={message} style={style} />
  ));
}

const styles = StyleSheet.create({ tile: { marginTop: 24, marginHorizontal: 16, paddingBottom: 12 } });
