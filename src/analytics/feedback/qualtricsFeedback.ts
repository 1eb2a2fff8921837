import { getSessionInfo } from '@/analytics/sessionInfo';
import { STORAGE_KEYS } from '@/core/constants';
import { getItem, setItem } from '@/core/storage/storage';
import { getAppState } from '@/platform/app-state';
import { Qualtrics } from '@/platform/vendors/qualtrics';
import { qualtricsProjectConfig } from './qualtricsProjectConfig';

const { projectId, interceptId } = qualtricsProjectConfig;
const SOLICIT_AFTER_MS = 8000;
const CONDITIONAL_EVERY_MS = 31_000;

/** Only checks whether a survey is due, and doesn't show it. */
const checkInterceptByID = async (id: string): Promise<boolean> =>
  (await Qualtrics.evaluateIntercept(id)).passed;

async function evaluateIntercept(id: string): Promise<boolean> {
  const isDue = await checkInterceptByID(id);
  if (isDue) Qualtrics.displayIntercept(id);
  return isDue;
}

const evaluateSolicitAppReview = () => evaluateIntercept(interceptId.solicitAppReview);

async function evaluateConditionalAppReview(): Promise<void> {
  if (await evaluateIntercept(interceptId.conditionalAppReview))
    Qualtrics.setString('interceptDisplayed', 'true');
}

async function initializeQualtrics(): Promise<void> {
  void Qualtrics.initializeProjectWithExtRefId('kestrova', projectId, '');
  const earlierCount = Number(await getItem(STORAGE_KEYS.APP_OPEN_COUNT, '0')) || 0;
  const appOpenCount = String(earlierCount + 1);
  const { sessionID } = await getSessionInfo();
  Qualtrics.setString('platform', 'android');
  Qualtrics.setString('appOpenCount', appOpenCount);
  Qualtrics.setString('interceptDisplayed', 'false');
  Qualtrics.setString('sessionID', sessionID);
  void setItem(STORAGE_KEYS.APP_OPEN_COUNT, appOpenCount);
  Qualtrics.resetViewCounter();
  Qualtrics.resetTimer();
  setTimeout(() => void evaluateSolicitAppReview(), SOLICIT_AFTER_MS);
  setInterval(() => {
    if (getAppState() === 'active') void evaluateConditionalAppReview();
  }, CONDITIONAL_EVERY_MS);
}

/** In-app surveys. The service decides by its own rules whether one is due. */
export const QualtricsFeedback = {
  Qualtrics,
  /** Called once at launch, without waiting for it. */
  initializeQualtrics,
  /** Shows the survey when it is due. */
  evaluateIntercept,
  evaluateSolicitAppReview,
  evaluateAppReview: () => evaluateIntercept(interceptId.appReview),
  evaluateEmbeddedFeedback: () => evaluateIntercept(interceptId.embeddedFeedback),
  evaluateConditionalAppReview,
  /** The service reads `postPurchase` at the start of the call, so it can be reset at once. */
  evaluatePostPurchaseAppReview: (): void => {
    Qualtrics.setString('postPurchase', 'true');
    void evaluateSolicitAppReview();
    Qualtrics.setString('postPurchase', 'false');
  },
  checkEmbeddedFeedbackLogic: () => checkInterceptByID(interceptId.embeddedFeedback),
  checkInterceptByID,
};
