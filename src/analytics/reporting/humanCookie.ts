import { getUserStatus } from '@/core/http/botProtection';

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** The customer's status in bot protection, capitalized: "human" gives "Human". */
export const getHumanCookie = (): { humanCookie?: string } => {
  const words = getUserStatus()
    .toLowerCase()
    .match(/[a-z]+|\d+/g);
  return words ? { humanCookie: words.map(capitalize).join(' ') } : {};
};
