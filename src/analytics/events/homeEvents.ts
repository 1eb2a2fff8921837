/*
 * Types the home screen's events: one click event whose label tells the targets apart, and
 * separate events that carry a link name.
 */
import type { Link, PageFields } from './eventData';

export interface HomeEvents {
  'Home Screen Clicks': {
    Home_Screen_Clicks:
      | 'Sign In'
      | 'Sign Up'
      | 'Rewards Summary'
      | 'Call Store'
      | 'Get Directions'
      | 'Store Details'
      | 'Store Search'
      | 'Manage Vehicles'
      | 'Targeter Image'
      | 'Targeter Carousel';
  };
  home_add_vehicle_click: Link;
  home_shop_without_vehicle_click: Link;
  featured_categories_click: Link & Partial<PageFields>;
}
