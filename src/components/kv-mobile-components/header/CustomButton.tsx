import { GlyphButton, type GlyphButtonProps } from './GlyphButton';

const NAME = 'custom-button-container';

export const CustomButton = (props: GlyphButtonProps) => (
  <GlyphButton {...props} testID={NAME} aria-label={NAME} accessibilityHint={NAME} />
);
