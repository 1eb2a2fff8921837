import { linking } from './linking';

let reading: Promise<string> | undefined;
let link: string | undefined;

/** The link that started the app, or "". Called early at the start, so that the first screen needn't wait. */
export function readLaunchLink(): Promise<string> {
  reading ??= linking
    .getInitialURL()
    .catch(() => '')
    .then((url) => (link = url));
  return reading;
}

/** Undefined until the link was read. */
export const getLaunchLink = () => link;

export const setLaunchLink = (url: string): void => {
  link = url;
};

export function clearLaunchLink(): void {
  reading = undefined;
  link = undefined;
}
