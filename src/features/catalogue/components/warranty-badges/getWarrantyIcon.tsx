import type { DrawingComponent, DrawingProps } from '@/design-system/icon/Drawing';
import { Eighteen, Five, Four, Lifetime, One, Six, Three, Two } from './badges';

const badges = new Map<string, DrawingComponent>([
  ['P1M', One],
  ['1 Month Warranty', One],
  ['P3M', Three],
  ['3 Month Warranty', Three],
  ['P6M', Six],
  ['6 Month Warranty', Six],
  ['P18M', Eighteen],
  ['18 Month Warranty', Eighteen],
  ['P12M', One],
  ['1 Year Warranty', One],
  ['P24M', Two],
  ['2 Year Warranty', Two],
  ['P36M', Three],
  ['3 Year Warranty', Three],
  ['3 Years Warranty', Three],
  ['P48M', Four],
  ['4 Year Warranty', Four],
  ['P60M', Five],
  ['5 Year Warranty', Five],
  ['P72M', Six],
  ['6 Year Warranty', Six],
  ['P999M', Lifetime],
]);

/**
 * Returns the badge for a warranty text. A text without a number means a lifetime warranty. Some numbers have no badge.
 */
export function getWarrantyIcon(warranty?: string | null, props?: DrawingProps) {
  const Badge = badges.get(warranty ?? '') ?? (/\d/.test(warranty ?? '') ? undefined : Lifetime);
  if (!Badge) return null;
  return <Badge {...props} testID={warranty || 'Lifetime Warranty'} />;
}

/** Returns the text beside the badge, without the number that the badge shows. */
export function getWarrantyLabel(warranty: string): string {
  if (warranty === 'Limited-Lifetime') return 'Limited-Lifetime Warranty';
  return badges.has(warranty) ? warranty.replace(/\d/g, '').trim() : warranty;
}
