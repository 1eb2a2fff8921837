import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';

export const ThinSeparator = () => <View style={styles.line} />;

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: colors.gray2 } });
