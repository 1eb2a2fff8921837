/*
 * Shows the pagination on the first, a middle and the last page, and disabled, for the gallery.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { Pagination } from './Pagination';

export default {
  pagination: (
    <LightAndDark>
      <Pagination totalPages={12} />
      <Pagination totalPages={12} defaultPage={7} />
      <Pagination totalPages={12} defaultPage={12} />
      <Pagination totalPages={12} defaultPage={7} disabled />
    </LightAndDark>
  ),
};
