import { fixUrl } from '@/navigation/links/webSite';

/** Editors write the pages of the web site as paths, which a phone can't open. */
export const toWebAddress = (link: string): string => (link.startsWith('/') ? fixUrl(link) : link);
