/*
 * Draws an underlined text as a touchable link. Screen readers get the title unless the caller
 * passes its own label, and the other attributes go on to the touchable.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Body } from '@/components/kv-mobile-components/typography';

type Attributes = NonNullable<ComponentProps<typeof NativeTouchable>['attributes']>;

interface CardLinkProps extends Pick<Attributes, 'accessibilityLabel' | 'accessibilityHint' | 'testID'> {
  title: string;
  onPress: () => void;
}

/** The secondary action of a card. */
export const CardLink = ({ title, onPress, accessibilityLabel = title, ...attributes }: CardLinkProps) => (
  <NativeTouchable onPress={onPress} style={styles.link} attributes={{ accessibilityLabel, ...attributes }}>
    <Body underline>{title}</Body>
  </NativeTouchable>
);

/**
 * Gives even a short text a touch area at least 44 points high.
 */
const styles = StyleSheet.create({ link: { justifyContent: 'center', minHeight: 44 } });
