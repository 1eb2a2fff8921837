/** For what a service always sends. A reply without it is no answer, and would read as "nothing found". */
export function required<Part>(part: Part | null | undefined, name: string): Part {
  if (part === undefined || part === null) throw new Error(`The reply has no ${name}`);
  return part;
}
