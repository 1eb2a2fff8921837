import { buildEnvironment } from '../environment';

/** A call to a vendor's SDK that this build doesn't hold. */
interface VendorCall {
  /** Rises with every call, so that the collector can put them in order whichever arrives first. */
  n: number;
  vendor: string;
  operation: string;
  args: unknown[];
}

let last = 0;
let waiting: VendorCall[] = [];
let sending = false;

const makeCall = (vendor: string, operation: string, args: unknown[]): VendorCall => {
  last = Math.max(last + 1, Date.now() * 1000);
  return { n: last, vendor, operation, args };
};

// Never with the page's cookies: the collector is nobody's back end.
const post = (path: string, body: unknown) =>
  fetch(buildEnvironment.collectorUrl + path, {
    method: 'POST',
    credentials: 'omit',
    keepalive: true,
    headers: { 'Content-Type': 'text/plain' }, // a plain type spares the browser its preflight request
    body: JSON.stringify(body),
  });

async function sendWaiting() {
  if (sending) return;
  sending = true;
  // One turn later, so that the calls of one moment share a request.
  await Promise.resolve();
  while (waiting.length > 0) {
    const calls = waiting;
    waiting = [];
    try {
      await post('/calls', calls);
    } catch {
      // The collector is a help for developers; an app without one works the same.
    }
  }
  sending = false;
}

/** Hands a call to the collector, if the build names one. Nobody waits for it. */
export function recordVendorCall(vendor: string, operation: string, ...args: unknown[]) {
  if (!buildEnvironment.collectorUrl) return;
  waiting.push(makeCall(vendor, operation, args));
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
  try {
    const reply = await post(`/ask/${vendor}/${operation}`, makeCall(vendor, operation, args));
    const { answer } = (await reply.json()) as { answer?: Answer };
    return answer ?? fallback;
  } catch {
    return fallback;
  }
}
