import { CheckmarkCircle, Icon } from '@/design-system';
import { hasErrors, hasValues } from '../state/formChecks';

/** Stands at the end of a field that is filled in well. */
export const getIcon = (errors: object, values: Record<string, string>, name: string) =>
  !hasErrors(errors, name) && hasValues(values, name) ? (
    <Icon svg={CheckmarkCircle} attributes={{ testID: 'checkmark-circle-icon' }} />
  ) : undefined;
