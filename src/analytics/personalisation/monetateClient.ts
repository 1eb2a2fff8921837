import { STORAGE_KEYS } from '@/core/constants';
import { createPlainClient } from '@/core/http/plainClient';
import { withTimeout } from '@/core/withTimeout';
import { getItem, setItem } from '@/core/storage/storage';
import { buildEnvironment } from '@/platform/environment';

/** The service's ids for the retailer and its app. */
const ACCOUNT = 'a-kestrova';
const APP_HOSTS: Partial<Record<string, string>> = {
  PROD: 'app.kestrova.example',
  STAGE: 'app-stage.kestrova.example',
  QA5: 'app-qa5.kestrova.example',
};
const TEST_HOST = 'app-qa.kestrova.example';

export function getMonetateChannel(): string {
  const { env } = buildEnvironment;
  return `${ACCOUNT}/${env === 'PROD' ? 'p' : 'd'}/${APP_HOSTS[env] ?? TEST_HOST}`;
}

export const getMonetateId = () => getItem(STORAGE_KEYS.MONETATE_ID);
export const saveMonetateId = (id: string) => setItem(STORAGE_KEYS.MONETATE_ID, id);

/** The client of the personalisation service. It doesn't use the session and cookies of the retailer's own client. */
export const Monetate = createPlainClient();

Monetate.interceptors.request.use(async (config) => {
  const monetateId = await getMonetateId();
  config.baseURL = `${buildEnvironment.personalisationUrl}/api/engine/v1`;
  config.data = {
    events: config.data?.events ?? [],
    ...(monetateId && { monetateId }),
    channel: getMonetateChannel(),
  };
  return config;
});

// The first reply contains the id of the device.
Monetate.interceptors.response.use(async (reply) => {
  if (await getMonetateId()) return reply;
  const { monetateId } = reply.data.meta;
  if (monetateId) await saveMonetateId(monetateId);
  return reply;
});

/** Customers wait for decisions behind an overlay or a placeholder, so a hanging service must not block them for long. */
const REQUEST_TIMEOUT_MS = 8000;

/** Sends events to the service and returns its decision. */
export async function requestDecision<Reply>(events: readonly object[]): Promise<Reply> {
  const request = Monetate.post<Reply>('/decide/kestrova2', { events });
  return (await withTimeout(request, { timeoutMs: REQUEST_TIMEOUT_MS })).data;
}
