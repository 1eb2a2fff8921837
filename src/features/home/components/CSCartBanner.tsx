import { CSBanner } from './blocks/CSBanner';
import { useCSCartScreenQuery } from '../state/useContent';

/** The editorial banner on the cart page, if there is one. */
export function CSCartBanner() {
  const { data } = useCSCartScreenQuery();
  const banner = data?.modular_blocks?.[0]?.banner_app?.banner_app?.[0];
  return banner ? <CSBanner content={banner} /> : null;
}
