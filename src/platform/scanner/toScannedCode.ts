import type { ScannedCode } from './types';

/** The barcode of an American product is also a European one that begins with 0, and some readers call it that. */
export function toScannedCode(format: string, data: string): ScannedCode {
  const symbology = format.replace('_', '');
  return symbology === 'ean13' && data.startsWith('0')
    ? { symbology: 'upca', data: data.slice(1) }
    : { symbology, data };
}
