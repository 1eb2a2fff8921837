import { useEffect, useEffectEvent } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { openScreenLink, type ScreenLinkSettings } from './openScreenLink';
import type { ScreenLink } from './screenLink';

/** For the shop's category screen: follows the link in its parameter `screenLink`, once for each link. */
export function useLinking(screenLink: ScreenLink = {}, settings: ScreenLinkSettings): void {
  const { type, payload } = screenLink;
  const follow = useEffectEvent(() => {
    openScreenLink(screenLink, settings).catch(notifyAboutError);
  });
  useEffect(() => follow(), [type, payload]);
}
