import type { BuildEnvironment } from '../../src/platform/environment/types';
import { moveOrder } from '../orders/moveOrder';
import type { SituationName } from '../world/situations';
import type { Origins } from './origins';
import type { LoggedRequest } from './requestLog';
import { createState, type Message, type Settings, type State } from './state';
import type { ReplyOverride } from './overrideReplies';

/** A call to a vendor's SDK, as the app recorded it. */
export interface VendorCall {
  n: number;
  vendor: string;
  operation: string;
  args: unknown[];
}

/** A running back end, and the controls for tests and developers. */
export interface BackEnd {
  origins: Origins;
  state: State;
  /** The build settings of an app that talks to this back end. */
  environment: () => BuildEnvironment;
  /** Resets everything (sample data, sessions, settings, replies and logs) and starts the situation. */
  situation: (name: SituationName) => void;
  /** Overrides the answers to the next calls. */
  reply: (reply: ReplyOverride) => void;
  clearReplies: () => void;
  /** Expires all open sessions, as half an hour without a call does. */
  expireSession: () => void;
  set: (settings: Partial<Settings>) => void;
  /** Moves the open part of an order to a state, such as "SHIPPED". False when there is no such order. */
  moveOrder: (orderId: string, status: string) => boolean;
  requests: () => LoggedRequest[];
  /** The calls to vendor SDKs, in the order in which the app made them. */
  events: () => VendorCall[];
  clearRequests: () => void;
  /** The e-mails and text messages that were sent to customers. */
  messages: () => Message[];
}

const environment = (origins: Origins): BuildEnvironment => ({
  env: 'DEV',
  kvUrl: origins.web,
  publicSiteUrl: `${origins.web}/site`,
  webDomain: new URL(origins.web).host,
  stagingHostLabel: 'staging',
  acesApiUrl: origins.catalogue,
  litleUrl: origins.cardProcessor,
  payPalUrl: origins.payPal,
  personalisationUrl: origins.personalisation,
  captchaUrl: origins.captcha,
  captchaSiteKey: 'local-captcha-site-key-of-40-characters-',
  BVBaseUrl: `${origins.reviews}/`,
  BVAPIKey: 'local-reviews-key',
  BVDisplayCode: 'local-display-code',
  imageHostUrl: origins.pictures,
  contentUrl: origins.content,
  contentApiKey: 'local-content-key',
  contentDeliveryToken: 'local-content-token',
  addressLookupUrl: origins.addressLookup,
  addressLookupKey: 'PN52-HR61-BQ07-VE84',
  weeklyAdUrl: origins.weeklyAd,
  mapsUrl: origins.maps,
  xRequestedBy: 'kestrova-app',
  userAgent: 'Kestrova/25.3 (Android)',
  collectorUrl: origins.collector,
});

export const createBackEnd = (origins: Origins): BackEnd => {
  const backEnd: BackEnd = {
    origins,
    state: createState('guest'),
    environment: () => environment(origins),
    situation: (name) => {
      backEnd.state = createState(name);
    },
    // Copied, because `times` is counted down in it.
    reply: (reply) => void backEnd.state.replies.push({ ...reply }),
    clearReplies: () => void backEnd.state.replies.splice(0),
    expireSession: () => {
      for (const session of backEnd.state.sessions.byId.values()) session.expired = true;
    },
    set: ({ config, flags }) => {
      Object.assign(backEnd.state.settings.config, config);
      Object.assign(backEnd.state.settings.flags, flags);
    },
    moveOrder: (orderId, status) => moveOrder(backEnd.state.world, orderId, status),
    requests: () => backEnd.state.requests,
    events: () =>
      backEnd.state.requests
        .filter(({ service }) => service === 'collector')
        // The body is missing if the page was closed while sending it.
        .flatMap(({ body = [] }) => body as VendorCall | VendorCall[])
        .sort((one, other) => one.n - other.n),
    clearRequests: () => void backEnd.state.requests.splice(0),
    messages: () => backEnd.state.messages,
  };
  return backEnd;
};
