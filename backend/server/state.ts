import { defaultFlags } from '../personalisation/defaultFlags';
import { createWorld } from '../world/createWorld';
import { situations, type SituationName, type Visitor } from '../world/situations';
import type { World } from '../world/types';
import type { PayPalApproval } from '../payPal/approvals';
import type { TokenizedCard } from '../cardProcessor/cards';
import type { LoggedRequest } from './requestLog';
import { createSessions, type Sessions } from './sessions';
import type { SteeredReply } from './steering';

export interface Settings {
  /** Laid over the defaults of the global configuration; null takes a key out. */
  config: Record<string, string | null>;
  /** What the personalisation engine decides. */
  flags: Record<string, unknown>;
}

/** All that a running back end remembers. A situation replaces it whole. */
export interface State {
  world: World;
  sessions: Sessions;
  /** Whom new sessions belong to, until somebody signs out. */
  visitor: Visitor;
  settings: Settings;
  replies: SteeredReply[];
  requests: LoggedRequest[];
  /** Cards that the card processor has taken, by the tokens that stand for them. */
  cardTokens: Map<string, TokenizedCard>;
  /** What customers are asked on PayPal's page, by what the shop sends there. */
  payPalApprovals: Map<string, PayPalApproval>;
  /** Tokens that the captcha gave out and nobody has used yet. */
  captchaTokens: Set<string>;
  /** The e-mails and text messages that went out, in order. */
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
