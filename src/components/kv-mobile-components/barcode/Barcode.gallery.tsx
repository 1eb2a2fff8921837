import { Barcode } from './Barcode';

export default {
  'a rewards ID': <Barcode value="7104820036114528" height={30} />,
  'an order': <Barcode value="ECORD700104482" height={76} />,
};
