import axios from 'axios';

/** Null becomes undefined, for which defaults hold. The field itself stays: to some, its being there says something. */
function forgetNull(node: unknown): unknown {
  if (typeof node !== 'object' || !node) return node;
  const fields = node as Record<string, unknown>;
  for (const name of Object.keys(fields)) fields[name] = forgetNull(fields[name]) ?? undefined;
  return node;
}

/** Back ends write null for whatever they don't have: a name, a list, a whole record. */
export const transformResponse = [axios.defaults.transformResponse ?? [], forgetNull].flat();

/** A gateway in trouble, or a Wi-Fi that wants a sign-in first, answers with a web page as if all were well. */
export const isWebPage = ({ data }: { data: unknown }): boolean =>
  typeof data === 'string' && /^\s*<(!doctype|html)/i.test(data);
