/*
 * Builds the site configuration from the defaults and the changes in the state; a changed value
 * replaces its default.
 */
import type { ServiceEnv } from '../server/context';
import { defaultConfig } from './defaultConfig';

/** The default configuration with the current changes. */
export const globalConfig = ({
  origins,
  state,
}: Pick<ServiceEnv['Variables'], 'origins' | 'state'>): Record<string, string> => {
  // A change to `null` removes the setting entirely.
  const settings = Object.entries({ ...defaultConfig(origins), ...state.settings.config });
  return Object.fromEntries(settings.filter((entry): entry is [string, string] => entry[1] !== null));
};
