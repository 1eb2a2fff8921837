/*
 * Draws the header row of an accordion and toggles it on a press. It holds no state: `open`,
 * `disabled` and `variant` come from the accordion's context, and a press sends the opposite of
 * `open` back through `onToggle`. Outside an accordion, the default context has no `onToggle`, so
 * the row looks closed and a press changes nothing.
 */
import type { ImageSourcePropType } from 'react-native';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { PlatformPressable } from '../button/PlatformPressable';
import { Icon } from '../icon/Icon';
import { ChevronDown, ChevronUp } from '../icons/icons';
import { Image } from '../image/Image';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';
import { useAccordion } from './accordionContexts';

interface AccordionTriggerProps {
  label: string;
  /** Shown at the end of the row, such as a count. */
  auxiliaryLabel?: string;
  imageSource?: ImageSourcePropType;
}

export function AccordionTrigger({ label, auxiliaryLabel, imageSource }: AccordionTriggerProps) {
  const styles = useStyles(sheet);
  const { open, disabled, variant, onToggle } = useAccordion();
  // When undefined, the label uses the default colour of `Text` and the auxiliary label falls back
  // to `500`.
  const color = disabled ? 'on-disabled' : undefined;
  return (
    <PlatformPressable
      onPress={ignoreDoubleTap(() => onToggle?.(!open))}
      disabled={disabled}
      style={[styles.root, variant === 'list' && styles['--border']]}
      attributes={{ 'aria-expanded': open }}
    >
      {imageSource && <Image source={imageSource} width={32} height={32} displayMode="contain" />}
      <Text weight="bold" color={color} style={styles.label}>
        {label}
      </Text>
      {auxiliaryLabel && (
        <Text variant="main-body" color={color ?? '500'}>
          {auxiliaryLabel}
        </Text>
      )}
      <Icon svg={open ? ChevronUp : ChevronDown} size={5} color={color} />
    </PlatformPressable>
  );
}

/**
 * `minHeight` lets the row grow with a long label. `flex: 1` gives the label the free width, which
 * moves the auxiliary label and the arrow to the end of the row.
 */
const sheet = createStyles((theme) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme['unit-3'],
    minHeight: theme['unit-14'],
    paddingVertical: theme['unit-2'],
    paddingHorizontal: theme['unit-6'],
  },
  '--border': { borderTopWidth: 1, borderTopColor: theme['color-300'] },
  label: { flex: 1 },
}));
