import type { VisualCategory } from '../../state/productRecords';
import { VisualCategories } from './VisualCategories';

const drawing = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="10" fill="orange"/></svg>',
)}`;
const names = [
  'Brake Pads',
  'Brake Rotors',
  'Performance Brake Pads',
  'Brake & Parts Cleaner',
  'Drums',
  'Hoses',
];
const categories: VisualCategory[] = names.map((partTypeName, index) => ({
  documentId: partTypeName,
  partTypeName,
  productImageUrl: index === 4 ? '/no-such-picture.png' : drawing,
}));
const createList = (count: number) => (
  <VisualCategories
    visualCategories={categories.slice(0, count)}
    onCategoryPress={() => {}}
    onViewAllPress={() => {}}
  />
);

export default { many: createList(6), two: createList(2), 'one is none': createList(1) };
