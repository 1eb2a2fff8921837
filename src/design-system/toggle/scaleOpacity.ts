/** Makes a colour text of the form "rgba(…, opacity)" that much more see-through. */
export const scaleOpacity = (color: string, factor: number) =>
  color.replace(/[\d.]+(?=\)$)/, (opacity) => String(Number(opacity) * factor));
