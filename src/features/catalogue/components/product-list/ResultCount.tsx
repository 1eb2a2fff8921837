import { useEffect } from 'react';
import { Body } from '@/components/kv-mobile-components/typography';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { announce } from '@/platform/screen-reader';

interface ResultCountProps {
  resultCount: number;
  searchTerm?: string;
}

/** Mounts again with each list, also for another order or other filters. */
export function ResultCount({ resultCount, searchTerm }: ResultCountProps) {
  useEffect(() => announce(`${resultCount} Results`), [resultCount]);
  return (
    <Body color={colors.gray6}>
      <Body bold>{resultCount}</Body> Results {!!searchTerm && 'for '}
      {!!searchTerm && <Body bold>"{searchTerm}"</Body>}
    </Body>
  );
}
