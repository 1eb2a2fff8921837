import { buildEnvironment } from '../environment';
import { afterSplash } from '../splash';

let last = 0;
const waiting: string[] = [];
let sending = false;

/**
 * A call to a vendor's SDK that this build doesn't hold, as JSON text. `n` rises with every call, so that the collector
 * can put them in order whichever arrives first.
 */
function write(vendor: string, operation: string, args: unknown[]) {
  last = Math.max(last + 1, Date.now() * 1000);
  try {
    return JSON.stringify({ n: last, vendor, operation, args });
  } catch (error) {
    return JSON.stringify({ n: last, vendor, operation, args: [String(error)] });
  }
}

// Never with the page's cookies: the collector is nobody's back end.
async function post(path: string, body: string) {
  await afterSplash();
  const reply = await fetch(buildEnvironment.collectorUrl + path, {
    method: 'POST',
    credentials: 'omit',
    keepalive: body.length < 20_000, // outlives the page, but browsers refuse long ones
    headers: { 'Content-Type': 'text/plain' }, // a plain type spares the browser its preflight request
    body,
  });
  if (!reply.ok) throw new Error(`The collector answered ${reply.status}.`);
  return reply;
}

async function sendWaiting() {
  if (sending) return;
  sending = true;
  // One turn later, so that the calls of one moment share a request.
  await Promise.resolve();
  let tried = 0;
  // After a failure the calls wait until a newer one takes them along.
  while (waiting.length > tried) {
    tried = waiting.length;
    try {
      await post('/calls', `[${waiting.join()}]`);
      waiting.splice(0, tried);
      tried = 0;
    } catch {
      // An app without its collector works the same, so the calls mustn't pile up.
      waiting.splice(0, waiting.length - 500);
    }
  }
  sending = false;
}

/** Hands a call to the collector, if the build names one. Nobody waits for it. */
export function recordVendorCall(vendor: string, operation: string, ...args: unknown[]) {
  if (!buildEnvironment.collectorUrl) return;
  waiting.push(write(vendor, operation, args));
  void sendWaiting();
}

/** Records a call whose answer matters. The collector may answer it in the vendor's place; else `fallback` holds. */
export async function askVendor<Answer>(
  vendor: string,
  operation: string,
  args: unknown[],
  fallback: Answer,
): Promise<Answer> {
  if (!buildEnvironment.collectorUrl) return fallback;
  const call = write(vendor, operation, args);
  try {
    const reply = await post(`/ask/${vendor}/${operation}`, call);
    const { answer } = (await reply.json()) as { answer?: Answer };
    return answer ?? fallback;
  } catch {
    waiting.push(call);
    return fallback;
  }
}
