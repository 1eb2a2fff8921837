import { Component, type ReactNode, type RefObject } from 'react';
import { type HostInstance, type SectionList, StyleSheet, View } from 'react-native';
import type { CartItem } from '../../state/cartRecords';
import type { CartSection } from '../../state/cartSections';
import { getLineKey } from '../../state/lineErrors';

/** A press that comes sooner was aimed at what lay there before. */
const REACTION_MS = 400;

/** Lines that come or go leave the others in their order. */
function areReordered(before: readonly CartItem[], after: readonly CartItem[]) {
  const order = after.map(({ skuNumber }) => skuNumber);
  const places = before.map(({ skuNumber }) => order.indexOf(skuNumber)).filter((place) => place >= 0);
  return places.some((place, index) => place < places[index - 1]!);
}

interface ScrollAnchorProps {
  list: RefObject<SectionList<CartItem, CartSection> | null>;
  lines: readonly CartItem[];
  /** What is drawn of each line, by SKU number. */
  rows: ReadonlyMap<string, HostInstance>;
  children: ReactNode;
}

/**
 * Keeps a line where it is on the screen when another delivery gives it another place in the list. Only a class component
 * can measure before React moves things.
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
    const inSight = before.filter((line) => {
      const row = measure(line);
      return row && row.bottom > top && row.top < bottom;
    });
    const keys = lines.map(getLineKey);
    const anchor = inSight.find((line) => !keys.includes(getLineKey(line))) ?? inSight[0];
    const formerTop = anchor && measure(anchor)?.top;
    return () => {
      const newTop = anchor && measure(anchor)?.top;
      if (formerTop === undefined || newTop === undefined) return;
      scroller.scrollTo({ y: Math.max(0, frame.scrollTop + newTop - formerTop), animated: false });
    };
  }

  override componentDidUpdate(_props: object, _state: object, followAnchor: (() => void) | null) {
    if (!followAnchor) return;
    followAnchor();
    this.ignorePresses();
  }

  /** The list can't follow beyond its top, and the other lines have changed places as well. */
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
