import type { MonetateFlags } from '@/core/configuration/monetateFlags';

export interface RecommendationItem {
  id: string | number;
  title: string;
  imageLink: string;
  link: string;
  recToken: string;
}

/** An action has either flags, or the products and the title of a carousel. */
interface DecisionAction {
  json?: MonetateFlags;
  items?: readonly RecommendationItem[];
  component?: string;
}

export interface DecisionReply {
  data: { responses?: { actions?: readonly DecisionAction[] }[] };
}

/** Undefined when the service has made no decision. */
export function readActions({ data: { responses } }: DecisionReply): readonly DecisionAction[] | undefined {
  if (!responses) return undefined;
  const [first] = responses;
  if (!first) throw new Error('The decision holds no response.');
  return first.actions;
}

/** Merges the flags of all actions. Later actions override earlier ones. */
export const readFlags = (actions: readonly DecisionAction[]): MonetateFlags =>
  Object.assign({}, ...actions.map(({ json }) => json));
