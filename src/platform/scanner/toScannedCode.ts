import type { ScannedCode } from './types';

/** A UPC-A code is also an EAN-13 code that starts with 0, and some readers report it as one. */
export function toScannedCode(format: string, data: string): ScannedCode {
  const symbology = format.replace('_', '');
  return symbology === 'ean13' && data.startsWith('0')
    ? { symbology: 'upca', data: data.slice(1) }
    : { symbology, data };
}
