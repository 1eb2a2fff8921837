import { Hono, type Context } from 'hono';
import type { ServiceEnv } from '../server/context';
import { findProduct } from '../world/catalogue/products';
import { ratingOf } from '../world/catalogue/ratings';
import type { World } from '../world/types';

/** The values of a query key, which callers write large and small. */
const readAll = (c: Context, name: string) =>
  Object.entries(c.req.queries()).flatMap(([key, values]) => (key.toLowerCase() === name ? values : []));

/** "id:1,2" and "Rating:eq:4,5" as a map from "id" or "rating" to the values. */
const readFilters = (c: Context) =>
  new Map(
    readAll(c, 'filter').map((filter) => {
      const [name = '', ...rest] = filter.split(':');
      return [name.toLowerCase(), (rest.at(-1) ?? '').split(',').filter(Boolean)];
    }),
  );

const toProduct = (world: World, sku: string) => {
  const { count, average, distribution } = ratingOf(world, sku);
  return {
    Id: sku,
    Name: findProduct(sku)!.title,
    TotalReviewCount: count,
    ReviewStatistics: {
      TotalReviewCount: count,
      AverageOverallRating: count ? average : null,
      RatingDistribution: distribution
        .filter((one) => one.count > 0)
        .map((one) => ({ RatingValue: one.value, Count: one.count })),
    },
  };
};

/** Ratings and reviews. */
export const reviewRoutes = new Hono<ServiceEnv>().get('/data/products.json', (c) => {
  const skus = (readFilters(c).get('id') ?? []).filter(findProduct);
  const results = skus.map((sku) => toProduct(c.var.state.world, sku));
  return c.json({ HasErrors: false, Errors: [], TotalResults: results.length, Results: results });
});
