/*
 * Shows the current page between two buttons that lead back and two that lead forward. The page is
 * controlled or kept by `useControlledValue`, and each button passes its target to `setPage`,
 * which reports it to `onPageChange`. The buttons are disabled where they would lead nowhere,
 * which also keeps the targets in range.
 */
import { type ComponentProps, useId } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { PlatformPressable } from '../button/PlatformPressable';
import { useControlledValue } from '../controlled-value/useControlledValue';
import { Icon } from '../icon/Icon';
import { ChevronLeft, ChevronLeftDouble, ChevronRight, ChevronRightDouble } from '../icons/icons';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';

type ButtonAttributes = ComponentProps<typeof PlatformPressable>['attributes'];

interface PaginationProps {
  /**
   * Pages count from 1, so this is also the number of the last page and the target of the last
   * button.
   */
  totalPages: number;
  page?: number;
  defaultPage?: number | null;
  onPageChange?: (page: number) => void;
  disabled?: boolean;
  /** For the buttons to the first and to the next page. */
  nextLabelAttributes?: ButtonAttributes;
  style?: StyleProp<ViewStyle>;
  /**
   * Given to the root element. An `accessibilityValue` in it is merged over the computed range and
   * page, so single fields can be replaced.
   */
  attributes?: ViewProps;
}

export function Pagination({
  totalPages,
  page: ownPage,
  defaultPage,
  onPageChange,
  disabled = false,
  nextLabelAttributes,
  style,
  attributes = {},
}: PaginationProps) {
  const styles = useStyles(sheet);
  // Links the marker to the text with the number. A fixed id would clash when several paginations
  // are on one screen.
  const pageId = useId();
  // The 1 is the starting page when neither `page` nor `defaultPage` is given.
  const [page, setPage] = useControlledValue(
    { defaultValue: defaultPage, value: ownPage, onValueChange: onPageChange },
    1,
  );
  // `setPage` gets its target unchecked, so these flags are what stops page 0 and the page after
  // the last. They compare for equality, so `page` has to lie between 1 and `totalPages`.
  const atStart = page === 1 || disabled;
  const atEnd = page === totalPages || disabled;

  // On page 7 of 12, the four targets are 1, 6, 8 and 12. They are computed during the render, so
  // a press uses the page shown at that time. `buttonAttributes` come last and can replace the
  // role as well as the labels.
  const renderButton = (
    svg: ComponentProps<typeof Icon>['svg'],
    target: number,
    isDisabled: boolean,
    buttonAttributes: ButtonAttributes,
  ) => (
    <PlatformPressable
      onPress={() => setPage(target)}
      disabled={isDisabled}
      attributes={{ role: 'menuitem', ...buttonAttributes }}
    >
      <View style={styles.box}>
        <Icon svg={svg} size={6} color={isDisabled ? 'on-disabled' : 'primary'} />
      </View>
    </PlatformPressable>
  );

  return (
    <View
      testID="qz-pagination"
      role="menu"
      {...toAria(attributes)}
      accessibilityValue={{ min: 1, max: totalPages, now: page, ...attributes.accessibilityValue }}
      style={[styles.root, style]}
    >
      <View style={styles.pair}>
        {renderButton(ChevronLeftDouble, 1, atStart, {
          'aria-label': 'First page',
          accessibilityHint: 'Go to first page',
          ...nextLabelAttributes,
        })}
        {renderButton(ChevronLeft, page - 1, atStart, {
          testID: 'pagination-previous-page',
          'aria-label': 'Go to previous page',
          accessibilityHint: 'Go to previous page',
        })}
      </View>
      <View
        accessible
        role="menuitem"
        aria-label="Current page"
        // The label replaces the number inside. So a phone reads the number as the value, and a browser as the description.
        accessibilityValue={{ text: String(page) }}
        aria-describedby={pageId}
        accessibilityHint="Current page"
        aria-disabled={atEnd}
        style={styles.marker}
      >
        <View style={styles.box}>
          <Text
            color="primary"
            align="center"
            size="100"
            lineHeight={1.5}
            attributes={{ testID: 'pagination-current-page', id: pageId }}
          >
            {page}
          </Text>
        </View>
      </View>
      <View style={styles.pair}>
        {renderButton(ChevronRight, page + 1, atEnd, {
          'aria-label': 'Next page',
          accessibilityHint: 'Go to next page',
          ...nextLabelAttributes,
        })}
        {renderButton(ChevronRightDouble, totalPages, atEnd, {
          'aria-label': 'Go to last page',
          accessibilityHint: 'Go to last page',
        })}
      </View>
    </View>
  );
}

/**
 * `box` gives the icons and the page number the same height, so they line up in the row. The line
 * under the current page belongs to `marker`, which is wider than `box` or not depending on the
 * theme's units.
 */
const sheet = createStyles((theme) => ({
  root: { flexDirection: 'row', justifyContent: 'center', gap: theme['unit-4'] },
  pair: { flexDirection: 'row', gap: theme['unit-1'] },
  box: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
  marker: {
    width: theme['unit-16'],
    height: theme['unit-11'],
    alignItems: 'center',
    borderBottomWidth: 2,
    borderBottomColor: theme['color-accent'],
  },
}));
