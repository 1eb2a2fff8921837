import type { ScreenInfo } from '@/analytics/reporting/screenState';
import type { YmmeStep } from '../api/identificationApi';

/** What has been chosen in the stacked picker. */
export interface YmmeNavigation {
  year?: string;
  make?: string;
  makeId?: string;
  model?: string;
  modelId?: string;
  engine?: string;
  /** The catalogue's id of the vehicle. */
  engineId?: string;
}

export interface YmmeStepParams {
  ymmeSection: YmmeStep;
  ymmeNavigationSection: { ymmeNavigation: YmmeNavigation };
  /** The screen that the picker was opened from. */
  analyticsScreen?: ScreenInfo;
}

/** The screens of the stacked picker, one a step. */
export type YMMERoutes = Record<`YMME${YmmeStep}`, YmmeStepParams>;
