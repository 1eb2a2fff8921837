import { exteriorAccessories, interiorAccessories, truckAndTowing } from './accessories';
import { autoParts } from './autoParts';
import { builtInAddresses } from './builtInAddresses';
import type { Department, PartType } from './partType';
import { chemicals, performance, tools } from './supplies';

/** A level of the catalogue: a department, a group of shelves, or a shelf with its products. */
export interface Category {
  id: string;
  name: string;
  /** The path of its page on the web site, such as "/auto-parts/brakes/brake-pads". */
  path: string;
  parent?: Category;
  children: Category[];
  /** Only shelves have one. */
  partType?: PartType;
}

const departments: Record<string, Department> = {
  'Auto Parts': autoParts,
  'Interior Accessories': interiorAccessories,
  'Exterior Accessories': exteriorAccessories,
  'Truck and Towing': truckAndTowing,
  Tools: tools,
  'Chemicals, Oil & Wash': chemicals,
  Performance: performance,
};

/** Writes "Brake & Parts Cleaner" as "brake-parts-cleaner". */
export const toPath = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z\d]+/g, '-')
    .replace(/^-|-$/g, '');

const create = (name: string, id: string, parent?: Category): Category => {
  const category: Category = {
    id,
    name,
    path: `${parent?.path ?? ''}/${toPath(name)}`,
    parent,
    children: [],
  };
  parent?.children.push(category);
  return category;
};

/** The departments of the shop, with all categories below them. */
export const topCategories: readonly Category[] = Object.entries(departments).map(
  ([name, groups], departmentIndex) => {
    const department = create(name, String(departmentIndex + 1), undefined);
    for (const [groupIndex, [groupName, partTypes]] of Object.entries(groups).entries()) {
      const group = create(groupName, `${department.id}${groupIndex + 1}`, department);
      for (const [shelfIndex, partType] of partTypes.entries())
        create(partType.name, `${group.id}${shelfIndex + 1}`, group).partType = partType;
    }
    return department;
  },
);

export const allCategories: readonly Category[] = topCategories.flatMap((department) => [
  department,
  ...department.children.flatMap((group) => [group, ...group.children]),
]);

export type Shelf = Category & { partType: PartType };

export const shelves = allCategories.filter((category): category is Shelf => Boolean(category.partType));

export const findShelf = (name: string) => shelves.find((shelf) => shelf.name === name);

const categoryBy = (key: 'id' | 'path') =>
  new Map(allCategories.map((category) => [category[key], category]));
const byId = categoryBy('id');
const byPath = categoryBy('path');

/** Finds a category by its id or path. Ids and paths that are built into the app work, too. */
export const findCategory = (idOrPath: string): Category | undefined => {
  const path = idOrPath.trim().replace(/\/b\/.*|\/$/, '');
  return byId.get(path) ?? byPath.get(path) ?? byPath.get(builtInAddresses[path] ?? '');
};

/** The category with all its parents, from the top. */
export const pathTo = (category: Category): Category[] => [
  ...(category.parent ? pathTo(category.parent) : []),
  category,
];
