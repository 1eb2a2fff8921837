/*
 * Renders the support number as a link that dials it. Callers may set only its size and style.
 */
import type { ComponentProps } from 'react';
import { SUPPORT_PHONE_NUMBER } from '@/core/constants';
import { Link } from '@/design-system';
import { keepTogether, openPhone } from './openPhone';

export const SupportNumberLink = (props: Pick<ComponentProps<typeof Link>, 'size' | 'style'>) => (
  <Link {...props} onPress={() => void openPhone(SUPPORT_PHONE_NUMBER)}>
    {keepTogether(SUPPORT_PHONE_NUMBER)}
  </Link>
);
