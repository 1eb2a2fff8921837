import { Children, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { Divider } from '../divider/Divider';
import { Hidden, type HiddenProps } from '../hidden/Hidden';
import { Text } from '../text/Text';
import { ViewItem } from './ViewItem';

const isHidden = (child: ReactNode): child is ReactElement<HiddenProps> =>
  isValidElement(child) && child.type === Hidden;

/** Wraps plain text, as a phone can render it only inside a text element. */
const withText = (child: ReactNode) =>
  typeof child === 'string' || typeof child === 'number' ? <Text>{child}</Text> : child;

/** Adds a divider before every child but the first, and a cell around every child that isn't an element. */
export function arrangeChildren(children: ReactNode, divided: boolean, inRow: boolean): ReactNode {
  const arrange = (child: ReactNode, position: number, hidingStyle?: ViewStyle) => {
    const item =
      hidingStyle || !isValidElement(child) ? (
        <ViewItem style={hidingStyle}>{withText(child)}</ViewItem>
      ) : (
        child
      );
    // Positions include empty children, so the child after an empty one keeps its divider.
    if (!divided || position === 0) return item;
    return (
      <Fragment>
        <Divider vertical={inRow} style={[{ alignSelf: 'stretch' }, hidingStyle]} />
        {item}
      </Fragment>
    );
  };

  return Children.map(children, (child, position) => {
    if (!child) return null;
    if (!isHidden(child) || typeof child.props.children === 'function') return arrange(child, position);
    // The content is hidden together with its divider.
    const { children: content, ...props } = child.props;
    return <Hidden {...props}>{(style) => arrange(content, position, style)}</Hidden>;
  });
}
