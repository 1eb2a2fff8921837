import { CSBanner } from './blocks/CSBanner';
import { useCSCartScreenQuery } from '../state/useContent';

/** What the editors say on the cart's page, if anything. */
export function CSCartBanner() {
  const { data } = useCSCartScreenQuery();
  const banner = data?.modular_blocks?.[0]?.banner_app?.banner_app?.[0];
  return banner ? <CSBanner content={banner} /> : null;
}
