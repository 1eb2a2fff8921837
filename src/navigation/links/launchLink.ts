import { linking } from './linking';

let reading: Promise<string> | undefined;
let link: string | undefined;

/** The link that started the app, or "". Asked for at the very start, so that the first screen needn't wait. */
export function readLaunchLink(): Promise<string> {
  reading ??= linking
    .getInitialURL()
    .catch(() => '')
    .then((url) => (link = url));
  return reading;
}

/** Undefined as long as it isn't known. */
export const getLaunchLink = () => link;

export const setLaunchLink = (url: string): void => {
  link = url;
};

export function clearLaunchLink(): void {
  reading = undefined;
  link = undefined;
}
