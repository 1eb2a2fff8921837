/** In a browser, a switch is only 20 pixels high. This enlarges the input in it, which handles the presses, to 44. */
export const touchArea = {
  ref: (input: unknown) => {
    if (!(input instanceof HTMLInputElement)) return;
    const size = 'calc(100% + 24px)';
    Object.assign(input.style, {
      top: '-12px',
      left: '-12px',
      width: size,
      height: size,
      // Keeps the focus ring close to the switch.
      outlineOffset: '-10px',
    });
  },
};
