import { dayjs } from '@/core/dayjs';
import { parseDay } from '@/core/days';
import { toOrdinal } from '@/core/formatters';

/** The price at the start of a deal's description. Null if the text could mean something else. */
export function extractPriceFromDescription(description?: string): string | null {
  if (!description) return '';
  const [, price] = /^\$((?:\d{1,3}(?:,\d{3})+|\d+)(?:\.\d+)?)(?![.,]?\w)/.exec(description) ?? [];
  return price?.replaceAll(',', '') ?? null;
}

export function getExpiryLine(expirationDate: string): string {
  const day = parseDay(expirationDate);
  if (!day) return '';
  const date = dayjs(day);
  return `Expires ${date.format('MMM')} ${toOrdinal(date.date())}, ${date.year()}`;
}
