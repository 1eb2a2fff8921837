export { LocalPricing } from './LocalPricing';
