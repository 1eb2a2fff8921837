import { Body } from '@/components/kv-mobile-components/typography';
import { colors } from '@/components/kv-mobile-components/colors/colors';

interface ResultCountProps {
  resultCount: number;
  searchTerm?: string;
}

export const ResultCount = ({ resultCount, searchTerm }: ResultCountProps) => (
  <Body color={colors.gray6}>
    <Body bold>{resultCount}</Body> Results {!!searchTerm && 'for '}
    {!!searchTerm && <Body bold>"{searchTerm}"</Body>}
  </Body>
);
