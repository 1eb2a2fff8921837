/*
 * The base shape of a pill, which can grow beyond its minimum height.
 */
import { StyleSheet } from 'react-native';

export const pillStyles = StyleSheet.create({ pill: { minHeight: 32, borderRadius: 5 } });
