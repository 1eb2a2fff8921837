import { buildEnvironment } from '../environment';
import { afterSplash } from '../splash';

let lastNumber = 0;
const queue: string[] = [];
let isSending = false;

/**
 * Serializes a call to a vendor's SDK that this build doesn't include. `n` rises with every call, so that the collector
 * can sort calls that arrive out of order.
 */
function serializeCall(vendor: string, operation: string, args: unknown[]) {
  lastNumber = Math.max(lastNumber + 1, Date.now() * 1000);
  try {
    return JSON.stringify({ n: lastNumber, vendor, operation, args });
  } catch (error) {
    return JSON.stringify({ n: lastNumber, vendor, operation, args: [String(error)] });
  }
}

// Sends no cookies of the page, as the collector isn't one of the shop's back ends.
async function post(path: string, body: string) {
  await afterSplash();
  const reply = await fetch(buildEnvironment.collectorUrl + path, {
    method: 'POST',
    credentials: 'omit',
    keepalive: body.length < 20_000, // the request outlives the page, but browsers reject long ones
    headers: { 'Content-Type': 'text/plain' }, // with this type, browsers send no preflight request
    body,
  });
  if (!reply.ok) throw new Error(`The collector answered ${reply.status}.`);
  return reply;
}

async function sendQueue() {
  if (isSending) return;
  isSending = true;
  // Waits for one microtask, so that calls made together share a request.
  await Promise.resolve();
  let tried = 0;
  // After a failure, the calls are sent with the next one.
  while (queue.length > tried) {
    tried = queue.length;
    try {
      await post('/calls', `[${queue.join()}]`);
      queue.splice(0, tried);
      tried = 0;
    } catch {
      // The queue must not grow without limit while the collector is down.
      queue.splice(0, queue.length - 500);
    }
  }
  isSending = false;
}

/** Sends a call to the collector, if the build has one. The caller doesn't wait for it. */
export function recordVendorCall(vendor: string, operation: string, ...args: unknown[]) {
  if (!buildEnvironment.collectorUrl) return;
  queue.push(serializeCall(vendor, operation, args));
  void sendQueue();
}

/**
 * Records a call that needs an answer. The collector may give one in place of the vendor. Without one, the answer is
 * `fallback`.
 */
export async function askVendor<Answer>(
  vendor: string,
  operation: string,
  args: unknown[],
  fallback: Answer,
): Promise<Answer> {
  if (!buildEnvironment.collectorUrl) return fallback;
  const call = serializeCall(vendor, operation, args);
  try {
    const reply = await post(`/ask/${vendor}/${operation}`, call);
    const { answer } = (await reply.json()) as { answer?: Answer };
    return answer ?? fallback;
  } catch {
    queue.push(call);
    return fallback;
  }
}
