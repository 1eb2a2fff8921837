import { LOADING_TAGS, STORAGE_KEYS } from '@/core/constants';
import { hasCookies } from '@/core/cookies/cookies';
import { getItem, setItem } from '@/core/storage/storage';
import { whileLoading } from '@/core/store/loading';
import { connected } from './connections';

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
    if (!this._lastAPICallTimestamp) {
      const stored = Number(await getItem(STORAGE_KEYS.LAST_API_CALL_TIMESTAMP));
      this._lastAPICallTimestamp ??= stored || Date.now();
    }
    const hasSession = await hasCookies();
    if (this._newSessionRequest) return this._newSessionRequest;
    if (Date.now() - this._lastAPICallTimestamp > IDLE_LIMIT_MS) return this._startNewSession();
    // Without a session a request can still go out: its reply then brings one.
    if (!hasSession) return this._startNewSession({ mayFail: true });
  }

  /** Everyone who needs a new session waits for the same start. */
  _startNewSession({ mayFail = false } = {}): Promise<void> {
    this._newSessionRequest ??= this._openSession()
      .catch((error: unknown) => {
        if (!mayFail) throw error;
      })
      .finally(() => {
        this._newSessionRequest = undefined;
      });
    return this._newSessionRequest;
  }

  async _openSession(): Promise<void> {
    await whileLoading(LOADING_TAGS.SESSION_REFRESH, () => connected().startSession());
  }
}
