import { showAlert } from '../alert';
import { createKeyValueStore } from '../key-value-store';
import { recordVendorCall } from './recorder';

/** Given, refused, not asked yet. */
type Consent = 1 | 0 | -1;
type ConsentListener = (category: string, status: Consent) => void;

/** The consents stored on the device: "1" or "0" under the name of the category. */
const store = createKeyValueStore('consent');
const listeners: { category: string; listener: ConsentListener }[] = [];
let broadcast: string[] = [];

const questions = [
  {
    category: 'C0002',
    title: 'Performance',
    message: 'May we measure how well the app works for you, so that we can make it better?',
  },
  {
    category: 'C0004',
    title: 'Offers for you',
    message: 'May we and our partners use what you look at in the app to choose offers and advertisements?',
  },
];

const answerTexts = { '1': 'You allow this.', '0': "You don't allow this.", '-1': '' };

const getConsent = (category: string): Consent => {
  const status = store.getString(category);
  return status === undefined ? -1 : status === '1' ? 1 : 0;
};

function setConsent(category: string, status: Consent) {
  if (getConsent(category) === status) return;
  store.set(category, String(status));
  if (!broadcast.includes(category)) return;
  for (const entry of listeners) if (entry.category === category) entry.listener(category, status);
}

function askQuestions([question, ...others]: typeof questions) {
  if (!question) return;
  const { category, title, message } = question;
  const answer = (text: string, status: Consent) => ({
    text,
    onPress: () => {
      setConsent(category, status);
      askQuestions(others);
    },
  });
  showAlert(title, `${message}\n\n${answerTexts[getConsent(category)]}`.trim(), [
    { text: 'Cancel', style: 'cancel' },
    answer("Don't allow", 0),
    answer('Allow', 1),
  ]);
}

/** The consent manager. This build stores the consents itself and asks for them in plain alerts. */
export const OneTrust = {
  startSDK: async (
    cdnHost: string,
    appId: string,
    language: string,
    params: Record<string, unknown>,
    showBanner: boolean,
  ) => recordVendorCall('OneTrust', 'startSDK', cdnHost, appId, language, params, showBanner),

  getConsentStatusForCategory: async (category: string) => {
    recordVendorCall('OneTrust', 'getConsentStatusForCategory', category);
    return getConsent(category);
  },

  /** Only changes of these categories reach the listeners. */
  setBroadcastAllowedValues: (categories: string[]) => {
    recordVendorCall('OneTrust', 'setBroadcastAllowedValues', categories);
    broadcast = categories;
  },

  listenForConsentChanges: (category: string, listener: ConsentListener) => {
    recordVendorCall('OneTrust', 'listenForConsentChanges', category);
    listeners.push({ category, listener });
  },

  showPreferenceCenterUI: (params: Record<string, unknown>) => {
    recordVendorCall('OneTrust', 'showPreferenceCenterUI', params);
    askQuestions(questions);
  },

  /** True until the customer has answered all questions. */
  shouldShowBanner: async () => {
    recordVendorCall('OneTrust', 'shouldShowBanner');
    return questions.some(({ category }) => getConsent(category) === -1);
  },

  /** The regions whose rules apply, as JSON text. Here one rule applies to all of them. */
  getDomainInfo: async () => {
    recordVendorCall('OneTrust', 'getDomainInfo');
    return JSON.stringify({ RuleSet: [{ Global: true }] });
  },
};
