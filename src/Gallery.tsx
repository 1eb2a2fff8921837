import { NavigationContainer } from '@react-navigation/native';
import { registerRootComponent } from 'expo';
import { Component, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { registerAppServices } from '@/navigation/start/registerAppServices';
import { withReduxProvider } from '@/navigation/start/withReduxProvider';

/** Each `X.gallery.tsx` beside a component exports its examples by name: `export default { plain: <X />, … }`. */
const files = require.context('.', true, /\.gallery\.tsx$/);

/** `?only=Button` in the URL shows only the examples of that file. */
const only = new URLSearchParams(globalThis.location?.search).get('only');
const shownFiles = files.keys().filter((file: string) => !only || file.includes(`/${only}.gallery`));

/** One broken example must not hide the others. */
class Example extends Component<{ children: ReactNode }, { error?: Error }> {
  override state: { error?: Error } = {};
  static getDerivedStateFromError = (error: Error) => ({ error });
  override render() {
    const { error } = this.state;
    return error ? <Text style={styles.error}>{String(error)}</Text> : this.props.children;
  }
}

/** Replaces the app if it is built with GALLERY=1. */
function Gallery() {
  return (
    <ScrollView style={styles.page}>
      {shownFiles.map((file: string) => (
        <View key={file}>
          <Text style={styles.file}>{file.replace(/^\.\/|\.gallery\.tsx$/g, '')}</Text>
          {Object.entries<ReactNode>(files(file).default).map(([name, example]) => (
            <View key={name} testID={`${file} ${name}`} style={styles.example}>
              <Text style={styles.name}>{name}</Text>
              <Example>
                <NavigationContainer documentTitle={{ enabled: false }}>{example}</NavigationContainer>
              </Example>
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  file: { padding: 16, paddingBottom: 0, fontWeight: 'bold' },
  example: { padding: 16 },
  name: { marginBottom: 8, color: '#666666', fontSize: 12 },
  error: { color: '#B30000' },
});

registerAppServices();
registerRootComponent(withReduxProvider(Gallery));
