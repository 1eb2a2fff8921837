import { LOADING_TAGS, STORAGE_KEYS } from '@/core/constants';
import { hasCookies } from '@/core/cookies/cookies';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { getItem, setItem } from '@/core/storage/storage';
import { whileLoading } from '@/core/store/loading';
import { getState } from '@/core/store/storeAccess';
import { services } from './services';

const IDLE_LIMIT_MS = 1_800_000;

/** Sees to it that there is a living server session, and one only, before it is needed. */
export class SessionKeeper {
  /** Also kept in storage, so that the time away counts when the app is started again. */
  _lastAPICallTimestamp?: number;
  /** The session start that is under way. */
  _newSessionRequest?: Promise<void>;

  setLastAPICallTimestamp(time: number): void {
    this._lastAPICallTimestamp = time;
    void setItem(STORAGE_KEYS.LAST_API_CALL_TIMESTAMP, String(time));
  }

  /** Starts a session after a long pause, and where there is none yet: else each of the first calls would get its own. */
  async refreshSession(): Promise<void> {
    const isFirstCall = !this._lastAPICallTimestamp;
    if (isFirstCall) {
      const stored = Number(await getItem(STORAGE_KEYS.LAST_API_CALL_TIMESTAMP));
      this._lastAPICallTimestamp ??= stored || Date.now();
    }
    const hasSession = await hasCookies();
    if (this._newSessionRequest) return this._newSessionRequest;
    const isIdle = Date.now() - (this._lastAPICallTimestamp ?? 0) > IDLE_LIMIT_MS;
    if (hasSession && !isIdle) return;
    const start = this._startNewSession();
    // The new session may be nobody's, while the app still greets the customer. At the start it asks for that anyway.
    if (isIdle && !isFirstCall && isUserLoggedSelector(getState()))
      void services().fetchUserHeaderDetailsData();
    return start;
  }

  /** Everyone who needs a new session waits for the same start. */
  _startNewSession(): Promise<void> {
    this._newSessionRequest ??= this._openSession().finally(() => {
      this._newSessionRequest = undefined;
    });
    return this._newSessionRequest;
  }

  /** Tries twice. Then the calls that wait go out all the same: the old session may still do, or a reply brings one. */
  _openSession(): Promise<void> {
    const { startSession } = services();
    return whileLoading(LOADING_TAGS.SESSION_REFRESH, async () => {
      await startSession()
        .catch(startSession)
        .catch(() => {});
    });
  }
}
