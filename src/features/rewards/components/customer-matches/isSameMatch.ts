import type { CustomerMatch } from '../../api/customerLookup';

/** Tells the matches of one search apart. Not all of them have a linking id. */
export const getMatchKey = ({ rewardsLinkingId, rewardsId }: CustomerMatch) =>
  rewardsLinkingId || rewardsId || '';

export const isSameMatch = (one: CustomerMatch, other?: CustomerMatch | null) =>
  !!other && (one === other || (getMatchKey(one) !== '' && getMatchKey(one) === getMatchKey(other)));
