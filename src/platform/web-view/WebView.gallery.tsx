import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { WebView } from '.';
import type { WebViewHandle, WebViewSource } from './types';

const guide = `<title>Guide</title>
<body style="font: 16px system-ui; margin: 16px">
<h1>Brake pads</h1>
<p><a href="#tools">Tools</a> <a href="/guides/2">Next guide</a> <a href="tel:18225378768">Call us</a></p>
<form action="/search"><input name="q" value="pads"> <button>Search</button></form>
<button onclick="ReactNativeWebView.postMessage('done')">Done</button>
<h2 id="tools">Tools</h2>`;

/** Blocks all navigation, and lists the events. */
function LoggedWebView({ source }: { source: WebViewSource }) {
  const view = useRef<WebViewHandle>(null);
  const [events, setEvents] = useState<string[]>([]);
  const addEvent = (text: string) => setEvents((before) => [...before, text]);
  return (
    <>
      <View style={styles.box}>
        <WebView
          ref={view}
          source={source}
          startInLoadingState
          injectedJavaScriptBeforeContentLoaded="ReactNativeWebView.postMessage('opened ' + location.pathname)"
          onMessage={({ nativeEvent }) => addEvent(`message: ${nativeEvent.data}`)}
          onShouldStartLoadWithRequest={({ url, navigationType }) => {
            addEvent(`${navigationType}: ${url}`);
            return false;
          }}
        />
      </View>
      <Pressable
        role="button"
        style={styles.button}
        onPress={() => view.current?.injectJavaScript("document.body.style.background = '#FFEDDF'")}
      >
        <Text>Colour the page</Text>
      </Pressable>
      <Text>{events.join('\n')}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  box: { height: 260, borderWidth: 1, borderColor: '#E5E5E5' },
  button: { minHeight: 44, justifyContent: 'center' },
});

export default {
  'page text': <LoggedWebView source={{ html: guide, baseUrl: 'https://www.kestrova.example/guides/1' }} />,
  // The local back end.
  'page of another origin': (
    <View style={styles.box}>
      <WebView source={{ uri: 'http://127.0.0.1:4000/' }} />
    </View>
  ),
  'page that fails': (
    <View style={styles.box}>
      <WebView source={{ uri: 'javascript:alert(1)' }} />
    </View>
  ),
};
