import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { createStyles, useStyles } from '../theme/styles';
import { type Responsive, useResponsiveProps } from './useResponsiveProps';

const sheet = createStyles(() => ({
  '--item-grow-true': { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  '--item-grow-false': { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
}));

export interface ViewItemProps {
  /** The width of the cell, as a number of twelve columns. */
  columns?: Responsive<number>;
  grow?: Responsive<boolean>;
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
  children?: ReactNode;
}

export function ViewItem({ columns, grow, style, attributes = {}, children }: ViewItemProps) {
  const styles = useStyles(sheet);
  const { responsive } = useResponsiveProps();
  const count = responsive(columns);
  const grows = responsive(grow);
  return (
    <View
      {...toAria(attributes)}
      style={[
        typeof count === 'number' && { width: `${100 / (12 / count)}%` },
        typeof grows === 'boolean' && styles[`--item-grow-${grows}`],
        style,
      ]}
    >
      {children}
    </View>
  );
}
ViewItem.displayName = 'View.Item';
