import { startShop } from './startShop';

export const Root = startShop();
