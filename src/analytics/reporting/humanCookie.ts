import { getUserStatus } from '@/core/http/botProtection';

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** What bot protection thinks of the customer, in start case: "human" gives "Human". */
export const getHumanCookie = (): { humanCookie?: string } => {
  const words = getUserStatus()
    .toLowerCase()
    .match(/[a-z]+|\d+/g);
  return words ? { humanCookie: words.map(capitalize).join(' ') } : {};
};
