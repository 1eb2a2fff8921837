/*
 * Serves repair information for vehicles: the guide and its pages, maintenance, recalls,
 * specifications and part locations. Handlers find the vehicle, read its data from the world and
 * reshape it into the replies that the app expects. Routes bound to the garage resolve its id
 * through `findOwn`, while the others look up a catalogue id directly. The guide links the two:
 * its chapters are requested with a garage id, but the page ids they return contain the catalogue
 * id.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';
import type {
  ComponentDetails,
  ComponentPart,
  MaintenanceIntervalReply,
  SpecificationCategory,
  SpecificationDetail,
} from '../../src/features/garage/api/wire';
import { diagramPicture, locationPicture } from '../catalogue/pictureAddresses';
import { ownVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { componentsOf } from '../world/repair/components';
import { dueBetween } from '../world/repair/maintenance';
import { recallsOf } from '../world/repair/recalls';
import { readSpecifications } from '../world/repair/specifications';
import { findVehicle } from '../world/vehicles/vehicles';
import { toChapters, toPage, toGuideHtml } from './repairGuide';

const currentUser = '/ecomm/b2c/v1/currentUser';

/**
 * Query values arrive as text, so they are converted to numbers before use.
 */
const page = z.object({ startIndex: z.coerce.number(), numItems: z.coerce.number() });
const interval = z.object({
  vehicleId: z.string(),
  minMileage: z.coerce.number(),
  maxMileage: z.coerce.number(),
  drivingCondition: z.string().optional(),
});

/**
 * Goes from the garage's id to the catalogue vehicle that the repair data belongs to. An id that
 * isn't found ends in undefined, which the callers turn into a 404.
 */
const findOwn = (c: Context<RetailerEnv>, id: string) => findVehicle(ownVehicle(c, id)?.catalogVehicleId);

const refuseUnknown = (c: Context<RetailerEnv>) =>
  refuse(c, 404, {
    code: '1320',
    key: 'noRepairInformation',
    message: 'We have no repair information for this vehicle.',
  });

/**
 * Guides, maintenance and recalls are for a vehicle of the garage. Specifications and part locations are for any
 * vehicle.
 */
export const repairRoutes = new Hono<RetailerEnv>()
  .get(`${currentUser}/vehicleRepairGuide/:vehicleId`, (c) => {
    const vehicle = findOwn(c, c.req.param('vehicleId'));
    return vehicle ? c.json({ chapters: toChapters(vehicle) }) : refuseUnknown(c);
  })

  .get(`${currentUser}/repairGuideChapterInfo/:pageId`, (c) => {
    // No garage lookup here, as the page id itself names the catalogue vehicle.
    const reply = toPage(c.req.param('pageId'));
    return reply ? c.json(reply) : refuseUnknown(c);
  })

  // The app sends a placeholder in the path, and the vehicle's id in the query.
  .get(`${currentUser}/vehicles/:placeholder/maintenanceInterval`, (c) => {
    const { vehicleId, minMileage, maxMileage, drivingCondition } = interval.parse(c.req.query());
    const vehicle = findOwn(c, vehicleId);
    if (!vehicle) return refuseUnknown(c);
    // Only the exact word `severe` selects the severe schedule. A missing or different condition
    // counts as normal.
    const steps = dueBetween(vehicle, minMileage, maxMileage, drivingCondition === 'severe');
    // Groups the tasks of each step by action, in the order in which the actions first appear. If
    // "replace oil, inspect brakes, replace filter" are due, the reply has "replace" with oil and
    // filter, then "inspect" with brakes.
    const reply: MaintenanceIntervalReply = {
      atgResponse: steps.map(({ miles, due }) => ({
        name: `${miles} Miles`,
        maintenanceItem: [...new Set(due.map(({ action }) => action))].map((action) => ({
          key: action,
          value: due.filter((task) => task.action === action).map(({ label }) => label),
        })),
      })),
    };
    return c.json(reply);
  })

  .get(`${currentUser}/vehicles/:vehicleId/recalls`, (c) => {
    const vehicle = findOwn(c, c.req.param('vehicleId'));
    if (!vehicle) return refuseUnknown(c);
    // The list leaves out defect, risk and remedy, which are sent when a single recall is opened.
    return c.json({ recalls: recallsOf(vehicle).map(({ id, title, date }) => ({ id, title, date })) });
  })

  .get(`${currentUser}/vehicles/:vehicleId/recalls/:recallId`, (c) => {
    const vehicle = findOwn(c, c.req.param('vehicleId'));
    // An unknown vehicle and an unknown recall both leave `recall` without a value, so one check
    // covers them.
    const recall = vehicle && recallsOf(vehicle).find(({ id }) => id === c.req.param('recallId'));
    if (!recall) return refuseUnknown(c);
    const { title, defect, risk, remedy } = recall;
    return c.json({
      result: toGuideHtml(
        `<h2>${title}</h2><p>${defect}</p><h3>Risk</h3><p>${risk}</p><h3>Remedy</h3><p>${remedy}</p>`,
      ),
    });
  })

  .get(`${currentUser}/vehicles/:catalogVehicleId/specifications/categories`, (c) => {
    // This route has to stay before the one with `:specificationId`. Hono tries routes in the
    // order they were added, and the other would take `categories` for an id.
    const vehicle = findVehicle(c.req.param('catalogVehicleId'));
    const topics = vehicle ? readSpecifications(vehicle) : [];
    const topicId = c.req.query('categoryId');
    // Without `categoryId` the reply lists the topics, and with it the categories inside that
    // topic. An unknown vehicle or topic gives an empty list instead of a 404.
    const entries = topicId ? (topics.find(({ id }) => id === topicId)?.categories ?? []) : topics;
    const specificationCategoryList: SpecificationCategory[] = entries.map(({ id, name }) => ({
      specificationId: id,
      specificationName: name,
    }));
    return c.json({ specificationCategoryList });
  })

  .get(`${currentUser}/vehicles/:catalogVehicleId/specifications/:specificationId`, (c) => {
    const vehicle = findVehicle(c.req.param('catalogVehicleId'));
    // The request doesn't say which topic the category is in, so all topics are searched. Category
    // ids must therefore be unique across a vehicle's topics, or the first match wins.
    const category = vehicle
      ? readSpecifications(vehicle)
          .flatMap(({ categories }) => categories)
          .find(({ id }) => id === c.req.param('specificationId'))
      : undefined;
    if (!category) return refuseUnknown(c);
    const { id, name, picture, values } = category;
    // The first entry carries the category's name and its picture. The label and value pairs
    // follow with an empty picture address, so a category with four values gives five entries.
    const specificationDetails: SpecificationDetail[] = [
      {
        specificationId: id,
        specificationDetail: name,
        specificationImageURL: diagramPicture(picture, c.var.origins),
      },
      ...values.map(([label, value]) => ({
        specificationId: id,
        specificationDetail: label,
        specificationCaution: [value],
        specificationImageURL: '',
      })),
    ];
    return c.json({ specificationDetails });
  })

  // `startIndex` is the first part that the app doesn't have yet. `numItems` is the number of parts that it will have
  // afterwards.
  .get(`${currentUser}/vehicles/:catalogVehicleId/componentLocation/landing`, (c) => {
    const { startIndex, numItems } = page.parse(c.req.query());
    // `numItems` serves as the end of the slice, not its length: 10 and 20 give the ten parts from
    // index 10 to 19. A start past the last part gives an empty list.
    const partList: ComponentPart[] = componentsOf(findVehicle(c.req.param('catalogVehicleId')))
      .slice(startIndex, numItems)
      .map(({ id, name }) => ({ partId: id, partName: name }));
    return c.json({ partList });
  })

  .get(`${currentUser}/vehicles/:catalogVehicleId/componentLocation/details/:partId`, (c) => {
    const vehicle = findVehicle(c.req.param('catalogVehicleId'));
    // `vehicle!` is reached only for a part that was found, so it relies on `componentsOf`
    // returning no parts when there is no vehicle.
    const componentList: ComponentDetails[] = componentsOf(vehicle)
      .filter(({ id }) => id === c.req.param('partId'))
      .map(({ id, name, place, at }) => ({
        partId: id,
        partName: name,
        partDescription: place,
        partImageURL: locationPicture(vehicle!.generation.body, at, c.var.origins),
      }));
    return c.json({ count: componentList.length, componentList });
  });
