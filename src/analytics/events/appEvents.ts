import type { NoData } from './eventData';

/** A call to a back end. Sent to app analytics only. */
interface ServiceCall {
  name: string;
  status: 'started' | 'successful' | 'failure';
  /** The reply, or the code and the message of the failure. */
  response?: unknown;
}

export interface AppEvents {
  'Service Call Event': ServiceCall;
  'trelapp/request/AKAMAI_BOT_DENY_REQUEST': {
    requestUrl: string | undefined;
    baseUrl: string | undefined;
    method: string | undefined;
    errorMessage: string;
  };
  'Close(X) Interaction': NoData;
  Event_go_back: NoData;
  enable_Notification: NoData;
  maybe_Later: NoData;
}
