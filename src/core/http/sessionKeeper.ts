import { LOADING_TAGS, STORAGE_KEYS } from '@/core/constants';
import { hasCookies } from '@/core/cookies/cookies';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { getItem, setItem } from '@/core/storage/storage';
import { whileLoading } from '@/core/store/loading';
import { getState } from '@/core/store/storeAccess';
import { services } from './services';

const IDLE_LIMIT_MS = 1_800_000;

/** Makes sure that there is one valid server session before a request needs it. */
export class SessionKeeper {
  /** Also in storage, so that the idle time continues while the app is closed. */
  _lastAPICallTimestamp?: number;
  /** The session start in flight. */
  _newSessionRequest?: Promise<void>;

  setLastAPICallTimestamp(time: number): void {
    this._lastAPICallTimestamp = time;
    void setItem(STORAGE_KEYS.LAST_API_CALL_TIMESTAMP, String(time));
  }

  /** Starts a session if the app has none or was idle for too long. Without it each parallel request would open its own. */
  async refreshSession(): Promise<void> {
    const isFirstCall = !this._lastAPICallTimestamp;
    if (isFirstCall) {
      const storedTimestamp = Number(await getItem(STORAGE_KEYS.LAST_API_CALL_TIMESTAMP));
      this._lastAPICallTimestamp ??= storedTimestamp || Date.now();
    }
    const hasSession = await hasCookies();
    if (this._newSessionRequest) return this._newSessionRequest;
    const isIdle = Date.now() - (this._lastAPICallTimestamp ?? 0) > IDLE_LIMIT_MS;
    if (hasSession && !isIdle) return;
    const start = this._startNewSession();
    // The new session may be a guest's while the app still shows the customer. The start of the app reads the header anyway.
    if (isIdle && !isFirstCall && isUserLoggedSelector(getState()))
      void services().fetchUserHeaderDetailsData();
    return start;
  }

  /** All requests that need a new session wait for the same start. */
  _startNewSession(): Promise<void> {
    this._newSessionRequest ??= this._openSession().finally(() => {
      this._newSessionRequest = undefined;
    });
    return this._newSessionRequest;
  }

  /** Never fails: the waiting requests are sent anyway, as the old session may still work or a reply may bring a new one. */
  _openSession(): Promise<void> {
    const { startSession } = services();
    return whileLoading(LOADING_TAGS.SESSION_REFRESH, async () => {
      await startSession()
        .catch(startSession)
        .catch(() => {});
    });
  }
}
