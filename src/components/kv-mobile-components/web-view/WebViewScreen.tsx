import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackListener } from '@/platform/back';
import { colors } from '../colors/colors';
import { KVIconList } from '../icons/KVIconList';
import { ModalToolbar } from '../modal/ModalToolbar';
import { type SourceSetting, WebViewComponent } from './WebViewComponent';

interface WebViewScreenProps {
  navigation: { goBack: () => void };
  route: { params: { source: string | SourceSetting; style?: ViewProps['style'] } };
}

/** Rises with each page that the route is given: it may be sent to another one while it is open. */
function usePageNumber(source: unknown) {
  const [page, setPage] = useState({ source, number: 0 });
  if (page.source !== source) setPage({ source, number: page.number + 1 });
  return page.number;
}

/** The screen behind `openInAppBrowser`. */
export function WebViewScreen({ navigation, route }: WebViewScreenProps) {
  const { source, style } = route.params;
  const { top } = useSafeAreaInsets();
  const pageNumber = usePageNumber(source);
  const close = () => navigation.goBack();

  // Closes the screen wherever the customer has gone to from the page.
  useBackListener(() => {
    close();
    return true;
  }, useIsFocused());

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ModalToolbar
        backIcon={KVIconList.closeAndroid}
        backButtonAccessibilityLabel="Close Modal"
        onBack={close}
      />
      {typeof source === 'string' ? (
        <WebViewComponent key={pageNumber} source={{ uri: source }} />
      ) : (
        <WebViewComponent key={pageNumber} source={source} style={style} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
