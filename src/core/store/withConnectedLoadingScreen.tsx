/*
 * Wraps a screen in a component that draws a loading overlay with it. The inner wrapper takes
 * `loading` as a prop and keeps it from the screen; the outer one reads it from the store and
 * passes it in.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingOverlay } from '@/components/kv-mobile-components/loading/LoadingOverlay';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector } from './hooks';
import type { LoadingState } from './loading';

/** Shows a loading overlay above the screen while `loading` contains the tag `GLOBAL`. */
export function withLoadingScreen<Props extends object>(Screen: ComponentType<Props>) {
  return function LoadingScreen({ loading, ...props }: Props & { loading: LoadingState }) {
    return (
      <View style={styles.container}>
        <LoadingOverlay loading={loading.includes(LOADING_TAGS.GLOBAL)} />
        <Screen {...(props as unknown as Props)} />
      </View>
    );
  };
}

/** The same with `loading` from the store. */
export function withConnectedLoadingScreen<Props extends object>(Screen: ComponentType<Props>) {
  // Made once per wrapped screen. Inside the render function, it would be a new component type on
  // each render, and React would mount the screen again and lose its state.
  const LoadingScreen = withLoadingScreen(Screen);
  return function ConnectedLoadingScreen(props: Props) {
    const loading = useAppSelector((state) => state.loading);
    return <LoadingScreen {...props} loading={loading} />;
  };
}

const styles = StyleSheet.create({ container: { flex: 1 } });
