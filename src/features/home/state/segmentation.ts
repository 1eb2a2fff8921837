/** Content may be limited to customers who have all of its segments. */

type Node = Record<string, unknown>;

/**
 * Arrays pass as well, so callers that treat lists differently have to check for them.
 */
const isObject = (value: unknown): value is Node => typeof value === 'object' && value !== null;

export const isSegmentation = (value: unknown): value is { segment: string[] } =>
  isObject(value) && Array.isArray(value.segment);

export const isSegmentable = (node: unknown): node is { segmentation: { segment: string[] } } =>
  isObject(node) && isSegmentation(node.segmentation);

/**
 * An empty list of requirements matches everybody, and undefined segments match only that empty
 * list.
 */
export const matchesSegment = (
  segments: readonly string[] | undefined,
  required: readonly string[],
): boolean => required.every((segment) => segments?.includes(segment));

export const isFilterableByTaxonomy = (node: unknown): boolean =>
  isObject(node) && !!node.taxonomy && Array.isArray(node.taxonomy_selector);

export const isBrandSelectorEnabled = (node: unknown): boolean =>
  isObject(node) && !!node.brand_filter && Array.isArray(node.brand_selector);

/**
 * Fields with these names are copied unfiltered, so content that is kept also keeps its own limit.
 */
const describesSegments = (name: string) => name === 'segmentation' || name === 'segment';

/** Returns a copy without the content for other customers. Undefined if nothing is left. */
export function deepSegmentationFilter(node: unknown, segments?: readonly string[]): unknown {
  if (!isObject(node)) return node;
  // Undefined tells the caller one level up to drop this field or list item.
  if (isSegmentable(node) && !matchesSegment(segments, node.segmentation.segment)) return undefined;
  // Has to come before Object.entries, which would turn a list into a plain object. A list whose
  // items are all dropped stays as an empty list.
  if (Array.isArray(node))
    return node.map((item) => deepSegmentationFilter(item, segments)).filter((item) => item !== undefined);
  return Object.fromEntries(
    Object.entries(node)
      .map(([name, value]) => [
        name,
        describesSegments(name) ? value : deepSegmentationFilter(value, segments),
      ])
      .filter(([, value]) => value !== undefined),
  );
}
