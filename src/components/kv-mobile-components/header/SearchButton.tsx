import { KVIconList } from '../icons/KVIconList';
import { GlyphButton, type GlyphButtonProps } from './GlyphButton';

export const SearchButton = (props: Omit<GlyphButtonProps, 'icon'>) => (
  <GlyphButton
    {...props}
    icon={KVIconList.searchIos}
    testID="search-button-container"
    accessibilityRole="button"
    aria-label="search"
  />
);
