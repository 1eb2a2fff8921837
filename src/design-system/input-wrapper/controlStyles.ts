import { createStyles } from '../theme/styles';

export type InputVariant = 'floating' | 'alt';
export type ControlSize = 'large' | 'small';

const PADDING = 10;

/** Styles for controls inside the input frame, which adds 3 pixels above and below. */
export const controlStyles = createStyles((theme) => ({
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: theme['unit-4'],
    fontSize: theme['font-size-087'],
    color: theme['color-foreground'],
    // The frame shows the focus. A browser's own focus ring would have a white edge in any colour.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // Minimum heights. With large text a field grows, so that its value stays clear of the raised label.
  '--size-large': { minHeight: theme['unit-14'], paddingVertical: PADDING },
  '--size-small': { minHeight: theme['unit-10'], paddingVertical: PADDING },
  // Moves the value below the raised label.
  '--large-alt': { paddingTop: 15, paddingBottom: 0, marginBottom: -2 },
}));

const sizes = { large: 'large', lg: 'large', small: 'small', sm: 'small' } as const;
export type SizeAlias = keyof typeof sizes;

export const toControlSize = (size: SizeAlias = 'large'): ControlSize | undefined => sizes[size];

/** Moves the raised label of a large "alt" field down into the box. The label must have no other padding. */
export const getAltLabelStyle = (
  variant: InputVariant | undefined,
  size: ControlSize | undefined,
  isRaised: boolean,
) => ({ paddingTop: variant === 'alt' && size === 'large' && isRaised ? 5 : 0 });
