/** Makes a colour such as "#12406B" lighter (above 0) or darker (below 0). */
export const shade = (colour: string, amount: number) =>
  `#${[1, 3, 5]
    .map((from) => parseInt(colour.slice(from, from + 2), 16))
    .map((part) => Math.round(amount > 0 ? part + (255 - part) * amount : part * (1 + amount)))
    .map((part) => part.toString(16).padStart(2, '0'))
    .join('')}`;
