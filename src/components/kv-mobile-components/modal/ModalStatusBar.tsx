import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StatusBar, type StatusBarProps } from 'react-native';
import { colors } from '../colors/colors';

/** The status bar above a modal screen. Its icons are light, except on the default white background. */
export function ModalStatusBar(props: StatusBarProps) {
  const isFocused = useIsFocused();
  const { backgroundColor = colors.white } = props;
  const isLight = isFocused && backgroundColor !== colors.white && backgroundColor !== 'white';
  useEffect(() => StatusBar.setBarStyle(isLight ? 'light-content' : 'dark-content'), [isLight]);
  return <StatusBar {...props} />;
}
