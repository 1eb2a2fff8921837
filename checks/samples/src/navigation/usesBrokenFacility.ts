/*
 * Breaks `no-restricted-imports` by taking `Alert` straight from `react-native`.
 */
import { Alert } from 'react-native';

export const warn = () => Alert.alert('Kestrova');
