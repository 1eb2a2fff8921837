import type { ScreenInfo } from '@/analytics/reporting/screenState';
import type { YmmeStep } from '../api/identificationApi';

/** The choices in the older picker. */
export interface YmmeNavigation {
  year?: string;
  make?: string;
  makeId?: string;
  model?: string;
  modelId?: string;
  engine?: string;
  /** The catalogue's id of the whole vehicle. */
  engineId?: string;
}

export interface YmmeStepParams {
  ymmeSection: YmmeStep;
  ymmeNavigationSection: { ymmeNavigation: YmmeNavigation };
  /** The screen from which the picker was opened. */
  analyticsScreen?: ScreenInfo;
}

/** The screens of the older picker, one for each step. */
export type YMMERoutes = Record<`YMME${YmmeStep}`, YmmeStepParams>;
