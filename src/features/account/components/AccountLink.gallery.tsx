import { AccountLink } from './AccountLink';

const open = () => {};

export default {
  'to a screen': <AccountLink title="Order History" onPress={open} />,
  'out of the app': <AccountLink weblink title="Terms & Conditions" onPress={open} />,
  bold: <AccountLink bold title="Delete Account" onPress={open} />,
};
