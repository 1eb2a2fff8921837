/*
 * Wraps the modal toolbar in a white header for the deals screens.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';

interface DealsHeaderProps {
  title?: string;
  onClose: () => void;
  onGoBack?: () => void;
}

/**
 * The top inset is applied as padding, not as margin, so that the white background also fills the
 * area behind the status bar. The title and onGoBack are optional and go to the toolbar as they
 * are.
 */
export const DealsHeader = ({ title, onClose, onGoBack }: DealsHeaderProps) => (
  <View style={[styles.header, { paddingTop: useSafeAreaInsets().top }]}>
    <ModalToolbar
      title={title}
      titleStyle={styles.title}
      shouldDisplayShadow={false}
      onBack={onGoBack}
      onClose={onClose}
    />
  </View>
);

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  title: { fontSize: 16 },
});
