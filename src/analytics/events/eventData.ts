import type { ScreenInfo } from '@/analytics/reporting/screenState';

/** For events without data. */
export type NoData = Record<string, never>;

/** For events sent without the current screen's fields. */
export type PageFields = Pick<ScreenInfo, 'pageName' | 'siteSection' | 'pageType'>;

export interface Link {
  customLinkName: string;
}

export interface Failure {
  errorMsg: string;
  errorMsgType: string;
}
