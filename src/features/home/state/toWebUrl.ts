import { fixUrl } from '@/navigation/links/webSite';

/** Editors enter pages of the web site as paths. A phone can only open full URLs. */
export const toWebUrl = (link: string): string => (link.startsWith('/') ? fixUrl(link) : link);
