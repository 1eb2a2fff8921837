import type { HttpBindings } from '@hono/node-server';
import type { Session } from './sessions';
import type { OriginName, Origins } from './origins';
import type { State } from './state';

/** What every route finds in `c.var`. */
export interface ServiceEnv {
  Bindings: HttpBindings;
  Variables: {
    /** The sample data, with all changes since the last reset. */
    state: State;
    /** The addresses of all services, for replies that point to one of them. */
    origins: Origins;
    /** The service that was called. */
    service: OriginName;
  };
}

/** The retailer's own services also know who is calling. */
export interface RetailerEnv extends ServiceEnv {
  Variables: ServiceEnv['Variables'] & { session: Session };
}
