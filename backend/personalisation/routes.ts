import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { z } from 'zod';
import type { ServiceEnv } from '../server/context';
import { findVehicle } from '../world/vehicles/vehicles';
import { recommend } from './recommend';

const decision = z.object({
  events: z.array(z.looseObject({ eventType: z.string().startsWith('monetate:') })),
  monetateId: z.string().optional(),
  channel: z.string(),
});
const viewedProducts = z.object({ products: z.array(z.object({ sku: z.string() })) });

const variables = z.object({
  customVariables: z.array(z.object({ variable: z.string(), value: z.string() })),
});

const prefix = 'monetate:context:';

/** Receives the customer's events, and returns decisions only if the request asks for them. */
export const personalisationRoutes = new Hono<ServiceEnv>().post(
  '/api/engine/v1/decide/:retailer',
  async (c) => {
    const { events, monetateId = `local-${randomUUID()}` } = decision.parse(await c.req.json());
    const find = (type: string) => events.find(({ eventType }) => eventType === type);
    const { world, settings } = c.var.state;

    const actions: object[] = [{ json: settings.flags }];
    if (find(`${prefix}PageView`)) {
      const viewed = viewedProducts.safeParse(find(`${prefix}ProductDetailView`));
      const customVariables = variables.safeParse(find(`${prefix}CustomVariables`)).data?.customVariables;
      const vehicle = findVehicle(customVariables?.find(({ variable }) => variable === 'vehicleId')?.value);
      actions.push(recommend(world, c.var.origins, vehicle, viewed.data?.products[0]?.sku));
    }
    return c.json({
      meta: { monetateId },
      data: { responses: find('monetate:decision:DecisionRequest') ? [{ actions }] : [] },
    });
  },
);
