/** Returns a field that the service always sends, or throws: without it the reply would read as "nothing found". */
export function required<Part>(part: Part | null | undefined, name: string): Part {
  if (part === undefined || part === null) throw new Error(`The reply has no ${name}`);
  return part;
}
