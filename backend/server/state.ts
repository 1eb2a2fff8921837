import { defaultFlags } from '../personalisation/defaultFlags';
import { createWorld } from '../world/createWorld';
import { situations, type SituationName, type Visitor } from '../world/situations';
import type { World } from '../world/types';
import type { PayPalApproval } from '../payPal/approvals';
import type { TokenizedCard } from '../cardProcessor/cards';
import type { LoggedRequest } from './requestLog';
import { createSessions, type Sessions } from './sessions';
import type { ReplyOverride } from './overrideReplies';

export interface Settings {
  /** Overrides the default global configuration. Null removes a key. */
  config: Record<string, string | null>;
  /** The flags that the personalisation service returns. */
  flags: Record<string, unknown>;
}

/** Everything that a running back end remembers. A situation replaces all of it. */
export interface State {
  world: World;
  sessions: Sessions;
  /** Who gets each new session, until somebody signs out. */
  visitor: Visitor;
  settings: Settings;
  replies: ReplyOverride[];
  requests: LoggedRequest[];
  /** The cards that the card processor has accepted, by token. */
  cardTokens: Map<string, TokenizedCard>;
  /** What customers are asked on PayPal's page, by what the shop sends there. */
  payPalApprovals: Map<string, PayPalApproval>;
  /** Captcha tokens that are not used yet. */
  captchaTokens: Set<string>;
  /** The e-mails and text messages that were sent, in order. */
  messages: Message[];
}

export interface Message {
  /** An e-mail address, or ten digits. */
  to: string;
  text: string;
}

export const createState = (situation: SituationName): State => {
  const world = createWorld(new Date());
  return {
    world,
    sessions: createSessions(),
    visitor: situations[situation].visitor(world),
    settings: { config: {}, flags: { ...defaultFlags } },
    replies: [],
    requests: [],
    cardTokens: new Map(),
    payPalApprovals: new Map(),
    captchaTokens: new Set(),
    messages: [],
  };
};
