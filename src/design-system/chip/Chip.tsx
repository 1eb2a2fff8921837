/*
 * Renders a bold label in a bordered row, followed by a close button when `onClose` is given. The
 * chip keeps no state: a press only calls `onClose`, and the caller has to stop rendering the chip
 * to make it disappear. The caller's `style` comes after the themed one, so it wins.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { PlatformPressable } from '../button/PlatformPressable';
import { Icon } from '../icon/Icon';
import { Close } from '../icons/icons';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';

interface ChipProps {
  label: string;
  onClose?: () => void;
  /**
   * Names the button for screen readers, as it shows only an icon. Among several chips, a name
   * such as "Remove Front axle" tells them apart.
   */
  closeButtonTitle?: string;
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
}

export function Chip({ label, onClose, closeButtonTitle = 'Close', style, attributes = {} }: ChipProps) {
  const styles = useStyles(sheet);
  return (
    <View testID="qz-chip" {...toAria(attributes)} style={[styles.root, style]}>
      <Text weight="bold" size="087" color="500" lineHeight={1.2} style={styles.label}>
        {label}
      </Text>
      {onClose && (
        <PlatformPressable
          onPress={onClose}
          style={styles.close}
          attributes={{ 'aria-label': closeButtonTitle, hitSlop: 4 }}
        >
          <Icon svg={Close} size={5} color="500" />
        </PlatformPressable>
      )}
    </View>
  );
}

/**
 * The negative left margin of `close` pulls the button into the label's right margin, so that its
 * own padding doesn't widen the gap.
 */
const sheet = createStyles((theme) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    minHeight: theme['unit-10'],
    borderWidth: 1,
    borderColor: theme['color-500'],
    borderRadius: theme['radius-small'],
    backgroundColor: theme['color-secondary'],
  },
  label: { marginHorizontal: theme['unit-4'] },
  close: {
    padding: theme['unit-2'],
    marginLeft: -theme['unit-3'],
    marginRight: theme['unit-1'],
    borderRadius: theme['radius-small'],
  },
}));
