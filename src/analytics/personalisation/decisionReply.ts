import type { MonetateFlags } from '@/core/configuration/monetateFlags';

export interface RecommendationItem {
  id: string | number;
  title: string;
  imageLink: string;
  link: string;
  recToken: string;
}

/** An action carries flags, or the products of a carousel with its title. */
interface DecisionAction {
  json?: MonetateFlags;
  items?: readonly RecommendationItem[];
  component?: string;
}

export interface DecisionReply {
  data: { responses?: { actions?: readonly DecisionAction[] }[] };
}

/** Nothing when the service had nothing to decide. */
export function readActions({ data: { responses } }: DecisionReply): readonly DecisionAction[] | undefined {
  if (!responses) return undefined;
  const [first] = responses;
  if (!first) throw new Error('The decision holds no response.');
  return first.actions;
}

/** The flags of all actions; a later action wins. */
export const readFlags = (actions: readonly DecisionAction[]): MonetateFlags =>
  Object.assign({}, ...actions.map(({ json }) => json));
