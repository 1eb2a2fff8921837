import { applyMask, PHONE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';

/** "(402) 555-0163", as far as the digits reach. */
export const phoneNumberMask = (text?: string | null) => applyMask(text ?? '', PHONE_MASK);
