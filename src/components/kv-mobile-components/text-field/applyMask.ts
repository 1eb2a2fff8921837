/**
 * Puts the digits of a text into the places of a mask such as "(999) 999-9999". A phone that fills in a number by
 * itself writes the country code before it.
 */
export function applyMask(text: string, mask: string): string {
  const digits = text.replace(/^\+1/, '').replace(/\D/g, '');
  let used = 0;
  let masked = '';
  for (const place of mask) {
    if (used === digits.length) break;
    masked += place === '9' ? digits[used++] : place;
  }
  return masked;
}
