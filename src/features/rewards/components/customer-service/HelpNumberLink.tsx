import { CUSTOMER_SERVICE_HELP_NUMBER } from '@/core/constants';
import { Link } from '@/design-system';
import { keepTogether, openPhone } from './openPhone';

/** The number of customer service among the words of a text. */
export const HelpNumberLink = () => (
  <Link onPress={() => void openPhone(CUSTOMER_SERVICE_HELP_NUMBER)}>
    {keepTogether(CUSTOMER_SERVICE_HELP_NUMBER)}
  </Link>
);
