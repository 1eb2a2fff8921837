import { Component, type ReactNode, type RefObject } from 'react';
import { type HostInstance, type SectionList, StyleSheet, View } from 'react-native';
import type { CartItem } from '../../state/cartRecords';
import type { CartSection } from '../../state/cartSections';
import { getLineKey } from '../../state/lineErrors';

/** A press within this time was aimed at the old layout. */
const REACTION_MS = 400;

/** Only a changed order counts, not added or removed lines. */
function areReordered(before: readonly CartItem[], after: readonly CartItem[]) {
  const order = after.map(({ skuNumber }) => skuNumber);
  const positions = before
    .map(({ skuNumber }) => order.indexOf(skuNumber))
    .filter((position) => position >= 0);
  return positions.some((position, index) => position < positions[index - 1]!);
}

interface ScrollAnchorProps {
  list: RefObject<SectionList<CartItem, CartSection> | null>;
  lines: readonly CartItem[];
  /** The rendered row of each line, by SKU number. */
  rows: ReadonlyMap<string, HostInstance>;
  children: ReactNode;
}

/**
 * Keeps a line at its place on the screen when another delivery method moves it within the list. Only a class component
 * can measure before React updates the screen.
 */
export class ScrollAnchor extends Component<ScrollAnchorProps, { isMoving: boolean }> {
  override state = { isMoving: false };
  private timer?: ReturnType<typeof setTimeout>;

  override getSnapshotBeforeUpdate({ lines: before }: ScrollAnchorProps) {
    const { list, lines, rows } = this.props;
    if (!areReordered(before, lines)) return null;
    const scroller = list.current?.getScrollResponder();
    const frame = scroller?.getNativeScrollRef();
    if (!scroller || !frame) return null;

    const measure = ({ skuNumber }: CartItem) => rows.get(skuNumber)?.getBoundingClientRect();
    const { top, bottom } = frame.getBoundingClientRect();
    const visible = before.filter((line) => {
      const row = measure(line);
      return row && row.bottom > top && row.top < bottom;
    });
    const keys = lines.map(getLineKey);
    const anchor = visible.find((line) => !keys.includes(getLineKey(line))) ?? visible[0];
    const previousTop = anchor && measure(anchor)?.top;
    return () => {
      const newTop = anchor && measure(anchor)?.top;
      if (previousTop === undefined || newTop === undefined) return;
      scroller.scrollTo({ y: Math.max(0, frame.scrollTop + newTop - previousTop), animated: false });
    };
  }

  override componentDidUpdate(_props: object, _state: object, followAnchor: (() => void) | null) {
    if (!followAnchor) return;
    followAnchor();
    this.ignorePresses();
  }

  /** The other lines have moved, too. So has the anchor, if the list can't scroll far enough. */
  private ignorePresses() {
    this.setState({ isMoving: true });
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.setState({ isMoving: false }), REACTION_MS);
  }

  override componentWillUnmount() {
    clearTimeout(this.timer);
  }

  override render() {
    return (
      <View style={styles.fill}>
        {this.props.children}
        {this.state.isMoving && (
          <View onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
