import type { ServiceEnv } from '../server/context';
import { defaultConfig } from './defaultConfig';

/** The configuration as it stands, with what a test or a person has changed. */
export const globalConfig = ({
  origins,
  state,
}: Pick<ServiceEnv['Variables'], 'origins' | 'state'>): Record<string, string> => {
  const changed = Object.entries({ ...defaultConfig(origins), ...state.settings.config });
  return Object.fromEntries(changed.filter((entry): entry is [string, string] => entry[1] !== null));
};
